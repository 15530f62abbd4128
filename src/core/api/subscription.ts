/*
 * Reads a customer's subscription from the back end, either as its status and kind or as the
 * details its page shows. Both methods of the service run inside `orElse`, which logs a failure
 * and resolves with the error itself. Callers therefore don't catch anything but must expect every
 * field to be missing.
 */
import { address } from '../../platform/address'
import { asError, orElse, type Missing } from '../failures'
import { backEnd } from './http/backEnd'
import {
  primeInfoOf,
  remainingDays,
  remainingDeliveries,
  type PrimeInfo,
  type SubscriptionDetail,
} from './subscriptionRecord'

type Subscription = { status?: string; primeType?: string }

/** The back end of the subscription programme. */
export class CustomerPrimeApiClient {
  private readonly subscriptions

  constructor(path: string) {
    this.subscriptions = backEnd(`${path}/customerPrimeApiClient`)
  }

  getCustomerPrime<Data>(path: string) {
    return this.subscriptions.context().get<Data>(`/customer-prime/${path}`)
  }
}

/** A customer's subscription. If a request fails, gives the error, in which callers find the fields missing. */
export class CustomerPrimeService {
  static readonly getRemainingDays = remainingDays
  static readonly getBenefits = remainingDeliveries
  private readonly client: CustomerPrimeApiClient

  constructor(screen: string) {
    this.client = new CustomerPrimeApiClient(`${screen}/customerPrimeService`)
  }

  getPrimeSubscription(customerId: string) {
    // A function instead of a fixed fallback, because the value returned depends on the failure.
    const missing = (failure: unknown): Missing<Subscription, Error> => asError(failure)
    return orElse('getPrimeSubscription error - ', missing, async () => {
      const path = address`${customerId}/subscription`
      const { data } = await this.client.getCustomerPrime<{ subscriptions?: Subscription[] }>(path)
      // Only the first subscription counts; a reply without a list is treated like an empty list.
      const [subscription] = data.subscriptions ?? []
      // Thrown inside `orElse`, so a customer without a subscription gets an error object, just as
      // after a failed request.
      if (!subscription) throw new Error('Sem assinatura')
      // Copies two fields, so the rest of the back end's record stays out of the result.
      return { status: subscription.status, primeType: subscription.primeType }
    })
  }

  getPrimeInfo(customerId: string) {
    const missing = (failure: unknown): Missing<PrimeInfo, Error> => asError(failure)
    return orElse('getPrimeInfo error - ', missing, async () => {
      const { data } = await this.client.getCustomerPrime<SubscriptionDetail>(address`${customerId}`)
      return primeInfoOf(data)
    })
  }
}
