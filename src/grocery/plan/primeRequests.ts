/*
 * Fetches the plan on offer and the customer's subscription as two independent requests, whose
 * kept fields are merged into the prime slice.
 */
import { createRequest } from '../store/createRequest'
import { readPlans, readSubscriptions } from './readPlans'

/** The subscription plan on offer. */
export const primeGet = createRequest('primeGet', {
  send: (_given: void, { bffApi }) => bffApi().get('prime/v1/'),
  read: readPlans,
  // An empty list counts as a success that changes nothing: a plan stored earlier stays.
  keep: ([data]) => (data ? { data } : {}),
})

/** The customer's subscription. */
export const primeGetSubscription = createRequest('primeGetSubscription', {
  send: (_given: void, { bffApi }) => bffApi().get('prime/v1/user'),
  read: readSubscriptions,
  keep: ([subscriptionUser]) => (subscriptionUser ? { subscriptionUser } : {}),
})
