import { inTime } from '../../../core/timing'
import type { PageDispatch } from '../productState'

const keeping = new WeakMap<PageDispatch, Promise<unknown>>()

/** From now on `customerKept` waits for this, unless the shell takes too long over it. */
export const awaitCustomer = (page: PageDispatch, kept: Promise<unknown>) =>
  void keeping.set(
    page,
    inTime(kept, undefined).catch(() => undefined),
  )

/** What is asked for a customer waits until the page knows all of them: it would go with the former one's region or subscription. */
export const customerKept = (page: PageDispatch) => keeping.get(page)
