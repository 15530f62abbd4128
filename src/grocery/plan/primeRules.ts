import type { GroceryUser } from '../store/appSlice'
import type { Plan, Subscription } from './primeRecords'

const deliveries = 1

export const userHasPrimeSubscription = (user: GroceryUser) =>
  Boolean(user.subscriptions?.some(({ subscription_type_id: type }) => type === deliveries))

/** The plan is offered to customers who have bought before and have no subscription. */
export const isOffered = (user: GroceryUser, plan: Plan) =>
  Boolean(user.id && user.has_orders && !userHasPrimeSubscription(user) && plan.id)

export const isPlanShown = ({ price }: Plan, { id, subscription }: Subscription) =>
  Boolean(price && !id && !subscription)

/** The minimum order for free delivery, in whole reais. */
export const leastOrder = ({ benefits }: Plan) => Math.trunc(Number(benefits?.[0]?.minOrderValue)) || 0
