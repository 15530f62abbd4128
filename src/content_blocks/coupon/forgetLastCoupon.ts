import { appEvents } from '../../core/events'
import { orElse } from '../../core/failures'
import { onCustomerChange } from '../../core/session'
import { EventManager } from '../../core/shell'
import { storage } from '../../platform/storage'

let listening = false

/** From the first home or coupon on, a finished order or another customer makes the coupons forget the one used last. */
export function forgetLastCoupon() {
  if (listening) return
  listening = true
  EventManager.addListener('didFinishOrder', () => void forget())
  onCustomerChange(() => void forget())
}

const forget = () =>
  orElse('LAST_COUPON error: ', undefined, async () => {
    await storage.write('LAST_COUPON', '')
    appEvents.emit('crossCupom:activated', '')
  })
