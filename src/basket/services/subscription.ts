import { address } from '../../platform/address'
import { describeFailure, logFailure } from '../../core/failures'
import { basketBackEnd } from '../session/basketClient'
import { actionCreators } from '../store/appDomain'
import { basketStore, type BasketState } from '../store/basketStore'
import { getUserCredentials } from '../shell/credentials'

/** Whether a customer has the subscription, or which offer they can get. */
export const PRIME_TYPES = {
  ASSINANTE: 'isPrime',
  ASSINATURA: 'prime',
  ASSINATURA_TRIAL: 'primeTrial',
} as const
const types = new Map(Object.entries(PRIME_TYPES))

export const getPrimeTypeBff = (status?: string) => types.get(status ?? '')
export const getPrimeType = ({ appDomain }: BasketState) =>
  getPrimeTypeBff(appDomain.primepricing.data?.status)

async function subscriptions() {
  const { customerId, token } = await getUserCredentials()
  const client = basketBackEnd('prime', { 'access-token': token })
  return { client, path: address`/${customerId}` }
}

/** Stores the answer of the subscription's back end. Resolves to whether the request succeeded. */
async function keep(ask: () => Promise<{ data: unknown }>) {
  const { createFulfilledAction, createFailedAction } = actionCreators.PRIME
  try {
    basketStore.dispatch(createFulfilledAction((await ask()).data))
    return true
  } catch (failure) {
    logFailure('subscription', failure)
    basketStore.dispatch(createFailedAction(describeFailure(failure)))
    return false
  }
}

export const fetchPrimeSubscription = () =>
  keep(async () => {
    const { client, path } = await subscriptions()
    return client.get(`${path}/snapshot`)
  })

export const subscribePrime = () =>
  keep(async () => {
    const { client, path } = await subscriptions()
    return client.post(path)
  })
