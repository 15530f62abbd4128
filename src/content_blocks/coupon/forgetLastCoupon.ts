import { EventManager } from '../../core/shell'
import { noteLastCoupon } from '../../offers'

let listening = false

/** From the first home or coupon on, a finished order makes the coupons forget the one used last. */
export function forgetLastCoupon() {
  if (listening) return
  listening = true
  EventManager.addListener('didFinishOrder', () => void noteLastCoupon(''))
}
