import { inTime } from '../../../core/timing'
import type { PageDispatch } from '../productState'

const loadingCustomers = new WeakMap<PageDispatch, Promise<unknown>>()

/** Makes `customerLoaded` wait for this promise, but not for too long. */
export const awaitCustomer = (page: PageDispatch, customer: Promise<unknown>) =>
  void loadingCustomers.set(
    page,
    inTime(customer, undefined).catch(() => undefined),
  )

/**
 * Resolves once the page has all data of the current customer. Requests wait for it, or else they would be sent with
 * the previous customer's region or subscription.
 */
export const customerLoaded = (page: PageDispatch) => loadingCustomers.get(page)
