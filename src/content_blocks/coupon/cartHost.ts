import { CartService } from '../../core/api'
import { BrandManager } from '../../core/brand'
import { appEvents } from '../../core/events'
import { orElse } from '../../core/failures'
import { currentCustomer, logIn } from '../../core/session'
import { NativeBridge } from '../../core/shell'
import { logAnalyticsEventOnActivateCoupon } from '../../core/tracking'
import type { CouponHost } from '../../offers'
import { storage } from '../../platform/storage'

/** Ties a coupon to the shell's cart, and to the other coupons on the device. */
export const cartHost: CouponHost = {
  isLogged: async () => Boolean((await currentCustomer()).customerId),
  logIn: () => logIn('PRODUCT_PAGE'),
  getLastCoupon: () => storage.read('LAST_COUPON'),
  async applyCoupon(coupon) {
    const cartId = await NativeBridge.CartManager.getCartId()
    return cartId ? new CartService('hotsite').applyCoupon(cartId, coupon) : false
  },
  onApplied(coupon) {
    void orElse('setLastCoupon error: ', undefined, async () => {
      await storage.write('LAST_COUPON', coupon)
      appEvents.emit('crossCupom:activated', coupon)
    })
    NativeBridge.Analytics.logEvent('COUPON_ACTIVATED_VIA_CROSS_COUPON_COMPONENT', { coupon })
    logAnalyticsEventOnActivateCoupon(coupon, BrandManager.brand)
  },
}
