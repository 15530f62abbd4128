import { appEvents } from '../../core/events'
import { orElse } from '../../core/failures'
import { storage } from '../../platform/storage'

const key = 'LAST_COUPON'

/** The code that the customer's cart took last, from whatever screen. */
export const readLastCoupon = () => storage.read(key)

/** Tells every coupon on the device which one the cart has now; an empty text where it has none. */
export const noteLastCoupon = (coupon: string) =>
  orElse('setLastCoupon error: ', undefined, async () => {
    await storage.write(key, coupon)
    appEvents.emit('crossCupom:activated', coupon)
  })
