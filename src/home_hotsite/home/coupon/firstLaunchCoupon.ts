import { BrandManager } from '../../../core/brand'
import { appEvents } from '../../../core/events'
import { orElse } from '../../../core/failures'
import {
  logAnalyticsEventOnCopyFirstLaunchCoupon,
  logModalFirstLaunchCouponView,
} from '../../../core/tracking'
import { copyText } from '../../../platform/clipboard'
import { storage } from '../../../platform/storage'

/** From then on, this device is offered no first-launch coupon. */
export const noteCouponShown = (coupon: string) =>
  orElse('ModalFirstLaunchCoupon error >>> ', undefined, () => {
    logModalFirstLaunchCouponView(coupon)
    return storage.write('FIRST_LAUNCH_COUPON_SHOWED', coupon)
  })

/** Copies the code, tells the coupon blocks, and closes the dialog once the customer has seen it happen. */
export const copyCoupon = (coupon: string, close: () => void) =>
  orElse('ModalFirstLaunchCoupon.activatePress error: ', undefined, async () => {
    copyText(coupon)
    appEvents.emit('crossCupom:activated', coupon)
    await storage.write('FIRST_LAUNCH_COUPON_ACTIVATED', coupon)
    logAnalyticsEventOnCopyFirstLaunchCoupon(coupon, BrandManager.brand)
    setTimeout(close, 500)
  })
