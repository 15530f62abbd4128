import { appEvents } from '../../core/events'
import { orElse } from '../../core/failures'
import { currentCustomer, customerNow } from '../../core/session'
import { storage } from '../../platform/storage'

const key = 'LAST_COUPON'
const ownerKey = 'LAST_COUPON_CUSTOMER'

/** The coupon that the customer's cart accepted last, on any screen; none if another customer's cart did. */
export async function readLastCoupon() {
  const [{ customerId }, kept] = await Promise.all([currentCustomer(), storage.readAll([key, ownerKey])])
  const { [key]: coupon, [ownerKey]: owner } = kept
  // An older version of the app didn't store whose it is: it is left to the customer who sees it first.
  if (coupon && !owner) await storage.writeAll({ [ownerKey]: customerId })
  return !owner || owner === customerId ? coupon : null
}

/** Tells every coupon on the device which one the cart has now; an empty text where it has none. */
export const noteLastCoupon = (coupon: string) =>
  orElse('setLastCoupon error: ', undefined, async () => {
    await storage.writeAll({ [key]: coupon, [ownerKey]: customerNow() })
    appEvents.emit('crossCupom:activated', coupon)
  })
