import { cartOf } from '../basket/cart'
import { pickUps } from '../basket/deliveryOf'
import { isForPickUp } from '../basket/pricedLine'
import { shownTotals } from '../basket/totals'
import { addressesOf, shownAddress } from '../customers'
import { basketLines, isSoldOut } from './basketLines'
import { presaleOf } from './launch'
import { personIn, type Visit } from './session'

/** The brands whose baskets have no minimum. */
const sellsForAnySum = new Set(['teka'])

/** The totals of the session's basket for its postal code and delivery option, in cents. */
export function totalsIn({ world, session, brand }: Visit) {
  const { cartId, zipCode: cep, freightOptionId } = session
  const totals = shownTotals(cartOf(world, cartId), { cep, freightOptionId }, world)
  return sellsForAnySum.has(brand) ? { ...totals, minimum: 0, missing: 0 } : totals
}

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
  // Sold-out products have no delivery options, but stay in the basket with what was chosen for them.
  const chosen = session.freightOptionId || (lines.every(isForPickUp) ? 'PICK_UP_IN_STORE' : undefined)
  const freightOptionId = option ? option.id : chosen
  const sent = address ? 'ADDRESS' : 'ZIPCODE'
  const known = freightOptionId && pickUps.has(freightOptionId) ? 'PICKUPINSTORE' : sent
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
      freightOptionId,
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
