import { FirstLaunchService } from '../../core/api'
import { BrandManager } from '../../core/brand'
import { orElse } from '../../core/failures'
import { NativeBridge } from '../../core/shell'
import { logAnalyticsEventOnCopyFirstLaunchCoupon } from '../../core/tracking'
import { isSameCoupon } from '../../offers'
import { copiedText, copyText } from '../../platform/clipboard'
import { storage } from '../../platform/storage'

/** Whether the customer copied the code from the greeting, and still holds it. */
export const isStillCopied = (coupon: string) =>
  orElse('isStillCopied error: ', false, async () => {
    // What else the customer has copied is none of ours.
    if (!(await storage.read('FIRST_LAUNCH_COUPON_ACTIVATED'))) return false
    return isSameCoupon(coupon, await copiedText())
  })

/** Whether the card shows at all, and whether its code is copied already. */
export async function readFirstLaunchCode(coupon: string) {
  const [isOffered, isCopied] = await Promise.all([
    FirstLaunchService.canShowFirstLaunchCoupon(coupon),
    isStillCopied(coupon),
  ])
  return { isOffered, isCopied }
}

export const copyCode = (coupon: string) => copyText(coupon.toUpperCase())

export function reportCopy(coupon: string) {
  const code = coupon.toUpperCase()
  NativeBridge.Analytics.logEvent('FIRST_LAUNCH_COUPON_COPIED_VIA_CROSS_COUPON_COMPONENT', { coupon: code })
  logAnalyticsEventOnCopyFirstLaunchCoupon(code, BrandManager.brand)
}
