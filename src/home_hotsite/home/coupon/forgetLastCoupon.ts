import { orElse } from '../../../core/failures'
import { EventManager } from '../../../core/shell'
import { storage } from '../../../platform/storage'

let listening = false

/** From the first home on, every finished order makes the coupon blocks forget the coupon used last. */
export function forgetLastCoupon() {
  if (listening) return
  listening = true
  EventManager.addListener('didFinishOrder', () => {
    void orElse('LAST_COUPON error: ', undefined, () => storage.write('LAST_COUPON', ''))
  })
}
