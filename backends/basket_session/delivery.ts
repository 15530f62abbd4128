import { cartOf } from '../basket/cart'
import { pickUps } from '../basket/deliveryOf'
import { totalsOf } from '../basket/totals'
import { addressesOf, shownAddress } from '../customers'
import { basketLines, isSoldOut } from './basketLines'
import { presaleOf } from './launch'
import { personIn, type Visit } from './session'

/** The totals of the session's basket for its postal code and delivery option, in cents. */
export const totalsIn = ({ world, session }: Visit) =>
  totalsOf(
    cartOf(world, session.cartId),
    { cep: session.zipCode, freightOptionId: session.freightOptionId },
    world,
  )

/** The chosen delivery option, else the default one. */
export const deliveryOf = (visit: Visit) => totalsIn(visit).option

/** The component that shows where the basket is sent and when it arrives. */
export function deliveryComponent(visit: Visit) {
  const { world, session } = visit
  const { zipCode, addressId, customerId, cartId } = session
  const person = personIn(session)
  const address = person && addressesOf(visit.world, person).find(({ id }) => id === addressId)
  const lines = basketLines(world, cartId)
  const isDigital = lines.every(({ product }) => product.department.id === 'digitais')
  const presale = presaleOf(lines, world)
  const option = deliveryOf(visit)
  const isPlaceKnown = option || (zipCode && lines.every(isSoldOut))
  const sent = address ? 'ADDRESS' : 'ZIPCODE'
  const known = option && pickUps.has(option.id) ? 'PICKUPINSTORE' : sent
  const behaviour = isDigital ? 'VIRTUAL' : isPlaceKnown ? known : 'VISIBLE'
  const { businessDays, hours, text, date } = option?.eta ?? {}
  const isScheduled = option?.id.startsWith('SCHEDULED')
  return {
    rel: 'delivery',
    id: `entrega-${behaviour}-${zipCode}-${addressId}`,
    behaviour,
    payload: {
      zipCode,
      customerId: customerId || null,
      address: person && address && shownAddress(person.name)(address),
      freightOptionId: option?.id,
      businessDays,
      hours,
      text: text ? text + presale.added : '',
      launchingDate: presale.launchingDate,
      scheduleDate: isScheduled ? date : undefined,
      tags: [
        {
          VIRTUAL: 'VIRTUAL_MODE',
          VISIBLE: 'DEFAULT_MODE',
          ADDRESS: 'ADDRESS_MODE',
          ZIPCODE: 'ZIPCODE_MODE',
          PICKUPINSTORE: 'DEFAULT_MODE',
        }[behaviour],
        ...presale.tags,
      ],
    },
  }
}
