import { ownerOf, type Cart } from '../basket/cart'
import { pricedLine } from '../basket/pricedLine'
import type { Totals } from '../basket/totals'
import { groupBy } from '../catalogue/groupBy'
import type { Plan } from '../catalogue/payments'
import { inColour, primeYear } from '../catalogue/products'
import type { Address } from '../people'
import { primeFee, subscribe } from '../subscription'
import type { World } from '../world'
import { orderSubscription, subscriptionOrder } from './orderSubscription'
import { linesOf, nextNumber, ordersOf, type Order } from './orders'
import { paidByCard } from './payments'
import { pickUpPlace } from './pickUp'

type Paid = { totals: Totals; plan: Pick<Plan, 'quantity' | 'total' | 'monthly'>; address?: Address }

/** How many hours stores keep an order for pick-up. */
const keptFor = 7 * 24

/** Empties a paid cart and adds its products to the customer's orders as the newest one. Visitors get no order. */
export function placeOrder(world: World, cart: Cart, { totals, plan, address }: Paid): Order | undefined {
  const person = ownerOf(cart.id)
  // Unknown and sold-out products are left out.
  const sold = cart.lines
    .map(pricedLine)
    .flatMap((line) => (line.product && line.quantity ? [{ ...line, product: line.product }] : []))
  Object.assign(cart, { lines: [], coupon: undefined, shownFor: undefined })
  if (!person || !sold.length) return undefined

  // The subscription has an order of its own.
  const lines = sold.filter(({ product }) => product.id !== primeYear.id)
  const yearsCents = lines.length < sold.length ? primeFee : 0
  if (yearsCents) orderSubscription(world, person, yearsCents)
  else if (totals.subscribesNow) subscribe(world, person)
  if (!lines.length) return subscriptionOrder(world, person)

  const store = pickUpPlace(totals, lines, address)
  const { date, businessDays } = totals.option?.eta ?? {}
  const isReady = totals.option?.id === 'PICK_UP_IN_STORE' && !businessDays
  const arrives = date ? new Date(date) : undefined
  const number = nextNumber(world, person)
  const parcels = groupBy(lines, ({ storeId, sellerStoreId }) => `${storeId} ${sellerStoreId}`)
  const order: Order = {
    id: `02-${number}`,
    age: 0,
    placed: world.time(),
    deliveries: parcels.map(([, parcel], place) => {
      const id = `${number}${place + 1}`
      const products = parcel.map(({ product, variation, quantity, total }) => ({
        ...inColour(product, variation?.colour),
        units: quantity,
        cents: total / quantity,
      }))
      return { id, stage: isReady ? 'PICKUP_READY' : 'PAYMENT_APPROVED', products: linesOf(id, products) }
    }),
    payment: paidByCard(
      person,
      plan.quantity > 1 ? `em ${plan.quantity}x ${plan.monthly ? 'com' : 'sem'} juros` : 'à vista',
    ),
    isLocal: false,
    address: store ?? address ?? person.addresses[0],
    isPickUp: Boolean(store),
    promised: isReady ? world.time(keptFor) : arrives,
    paid: {
      products: totals.products - yearsCents,
      freight: totals.freight ?? 0,
      total: plan.total - totals.prime - yearsCents,
    },
  }
  ordersOf(world, person).unshift(order)
  return order
}
