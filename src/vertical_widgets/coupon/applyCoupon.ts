import { tellRefusedStep } from '../../brand_views'
import { HttpClientFactory } from '../../core/api'
import { logFailure, replyOf } from '../../core/failures'
import { address } from '../../platform/address'

/** Whether the cart takes a coupon; nothing, and a word to the customer, when no answer came. */
export async function applyCoupon(carts: string, cartId: string | null, coupon: string) {
  if (!cartId) return false
  try {
    await HttpClientFactory.getDefaultClient(carts).put(address`/${cartId}/coupon/${coupon}`)
    return true
  } catch (failure) {
    logFailure('applyCoupon fetch error', failure)
    if (replyOf(failure).status) return false
    tellRefusedStep()
    return undefined
  }
}
