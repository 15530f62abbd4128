import { HttpClientFactory } from '../../core/api'
import { isRefusal, logFailure } from '../../core/failures'
import { address } from '../../platform/address'

/** Whether the cart takes a coupon. Rejects where the cart didn't say. */
export async function applyCoupon(carts: string, cartId: string | null, coupon: string) {
  if (!cartId) throw new Error('Sem carrinho')
  try {
    await HttpClientFactory.getDefaultClient(carts).put(address`/${cartId}/coupon/${coupon}`)
    return true
  } catch (failure) {
    if (!isRefusal(failure)) throw failure
    logFailure('applyCoupon fetch error', failure)
    return false
  }
}
