import { CartService } from '../../core/api'
import { BrandManager } from '../../core/brand'
import { createCustomerSteps, currentCustomer, logIn } from '../../core/session'
import { NativeBridge } from '../../core/shell'
import { logAnalyticsEventOnActivateCoupon } from '../../core/tracking'
import { noteLastCoupon, readLastCoupon, type CouponHost } from '../../offers'

let steps: ReturnType<typeof createCustomerSteps> | undefined
const couponSteps = () => (steps ??= createCustomerSteps())

async function applyToCart(coupon: string) {
  const cartId = await NativeBridge.CartManager.getCartId()
  if (!cartId) throw new Error('Sem carrinho')
  return new CartService('hotsite').applyCoupon(cartId, coupon)
}

/** Ties a coupon to the shell's cart, and to the other coupons on the device. */
export const cartHost: CouponHost = {
  isLogged: async () => Boolean((await currentCustomer()).customerId),
  logIn: () => logIn('PRODUCT_PAGE'),
  getLastCoupon: readLastCoupon,
  // One after the other: the coupon that was pressed last is the one that stays.
  applyCoupon: async (coupon) => couponSteps().take({ send: () => applyToCart(coupon) }),
  onApplied(coupon) {
    void noteLastCoupon(coupon)
    NativeBridge.Analytics.logEvent('COUPON_ACTIVATED_VIA_CROSS_COUPON_COMPONENT', { coupon })
    logAnalyticsEventOnActivateCoupon(coupon, BrandManager.brand)
  },
}
