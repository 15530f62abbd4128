import { listOf } from '../api/listOf'
import { createRequest } from '../store/createRequest'
import type { Plan, Subscription } from './primeRecords'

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
