import type { GroceryUser } from '../store/appSlice'
import type { Plan, Subscription } from './primeRecords'

const deliveries = 1

export const userHasPrimeSubscription = (user: GroceryUser) =>
  Boolean(user.subscriptions?.some(({ subscription_type_id: type }) => type === deliveries))

/** Who has bought before, and pays for each delivery, is offered the plan. */
export const isOffered = (user: GroceryUser, plan: Plan) =>
  Boolean(user.id && user.has_orders && !userHasPrimeSubscription(user) && plan.id)

export const isPlanShown = ({ price }: Plan, { id, subscription }: Subscription) =>
  Boolean(price && !id && !subscription)

/** The least that is delivered without a fee, in whole reais. */
export const leastOrder = ({ benefits }: Plan) => Math.trunc(Number(benefits?.[0]?.minOrderValue)) || 0
