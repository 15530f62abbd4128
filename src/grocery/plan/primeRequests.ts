import { listOf } from '../api/listOf'
import { createRequest } from '../store/createRequest'

/** The partner's subscription, which brings deliveries without a fee. */
export type Plan = {
  id?: number
  /** In reais a month. */
  price?: number
  /** Days that cost nothing. */
  bonus_days?: number
  /** The first one says from which order on. */
  benefits?: { minOrderValue?: number | string }[] | null
  /** What the first month costs. */
  promotion?: { value: number } | null
  trialInterval?: number
}
export type Subscription = { id?: number; subscription?: unknown }

/** The plan that there is. */
export const primeGet = createRequest('primeGet', async (_given: void, { bffApi }) => {
  const [data] = listOf(await bffApi().get<Plan[]>('prime/v1/'), 'prime/v1/')
  return data ? { data } : {}
})

/** The customer's subscription. */
export const primeGetSubscription = createRequest(
  'primeGetSubscription',
  async (_given: void, { bffApi }) => {
    const path = 'prime/v1/user'
    const [subscriptionUser] = listOf(await bffApi().get<Subscription[]>(path), path)
    return subscriptionUser ? { subscriptionUser } : {}
  },
)
