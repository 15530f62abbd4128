import { inTime } from '../../../core/timing'
import type { PageDispatch } from '../productState'

const keeping = new WeakMap<PageDispatch, Promise<unknown>>()

/** Makes `customerKept` wait for this promise, but not for too long. */
export const awaitCustomer = (page: PageDispatch, kept: Promise<unknown>) =>
  void keeping.set(
    page,
    inTime(kept, undefined).catch(() => undefined),
  )

/**
 * Resolves once the page has all data of the current customer. Requests wait for it, or else they would be sent with
 * the previous customer's region or subscription.
 */
export const customerKept = (page: PageDispatch) => keeping.get(page)
