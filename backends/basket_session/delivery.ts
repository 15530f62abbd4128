import { quote } from '../delivery/quote'
import { shownAddress } from '../customers'
import { basketLines, isSoldOut } from './basketLines'
import { personIn, type Visit } from './session'

/** The ways to bring a basket to the session's place, and the one that is chosen. */
export function deliveryOf({ world, session }: Visit) {
  const { cartId, zipCode, freightOptionId } = session
  const lines = basketLines(world, cartId).filter((line) => !isSoldOut(line))
  if (!zipCode || !lines.length) return undefined
  const isSubscriber = personIn(session)?.isPrime ?? false
  const found = quote({ lines, cep: zipCode, isSubscriber, world })
  if ('refusal' in found) return undefined
  const { options } = found
  return options.find(({ id }) => id === freightOptionId) ?? options.find((option) => option.default)
}

/** Where the basket goes, and when it arrives. */
export function deliveryComponent(visit: Visit) {
  const { world, session } = visit
  const { zipCode, addressId, customerId, cartId } = session
  const person = personIn(session)
  const address = person?.addresses.find(({ id }) => id === addressId)
  const products = basketLines(world, cartId).map(({ product }) => product)
  const isDigital = products.every(({ department }) => department.id === 'digitais')
  const option = deliveryOf(visit)
  const behaviour = isDigital ? 'VIRTUAL' : !option ? 'VISIBLE' : address ? 'ADDRESS' : 'ZIPCODE'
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
      text,
      scheduleDate: isScheduled ? date : undefined,
      tags: [
        {
          VIRTUAL: 'VIRTUAL_MODE',
          VISIBLE: 'DEFAULT_MODE',
          ADDRESS: 'ADDRESS_MODE',
          ZIPCODE: 'ZIPCODE_MODE',
        }[behaviour],
      ],
    },
  }
}
