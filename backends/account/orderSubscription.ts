import { primeYear } from '../catalogue/products'
import type { Person } from '../people'
import type { World } from '../world'
import { linesOf, nextNumber, ordersOf } from './orders'
import { paidByCard } from './payments'

/** The order of a subscription, which can be cancelled like any other; a trial costs nothing. */
export function orderSubscription(world: World, person: Person, cents: number) {
  const number = nextNumber(world, person)
  const id = `${number}1`
  ordersOf(world, person).unshift({
    id: `02-${number}`,
    age: 0,
    placed: world.time(),
    deliveries: [{ id, stage: 'PAYMENT_APPROVED', products: linesOf(id, [{ ...primeYear, cents }]) }],
    payment: paidByCard(person, 'à vista'),
    isLocal: false,
    isSubscription: true,
    paid: { products: cents, freight: 0, total: cents },
  })
}

/** The newest order of a subscription, if there is one. */
export const subscriptionOrder = (world: World, person: Person) =>
  ordersOf(world, person).find(({ isSubscription }) => isSubscription)
