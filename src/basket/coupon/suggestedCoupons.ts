/*
 * Decides whether a customer may get coupon suggestions and fetches them into the cart of the
 * store. The fetch resolves to nothing: a good answer is dispatched, and a failure is logged
 * instead of thrown.
 */
import { logFailure } from '../../core/failures'
import { isCouponPromotionEnabled } from '../config/flags'
import { actionCreators } from '../store/basketDomain'
import { basketStore, type BasketState } from '../store/basketStore'
import { isLogged } from '../store/customer'
import { readCart } from '../store/readRecords'
import type { AnswerPart, CartRecord } from '../store/records'
import { storeLoads } from '../services/basketLoads'
import { runQuery } from '../services/composedQueries'

/**
 * All three conditions must hold; Boolean turns a missing setting into false.
 */
export const mayHaveCoupons = (state: BasketState) =>
  Boolean(state.config.enableCoupon) && isCouponPromotionEnabled(state) && isLogged(state)

const couponLoads = storeLoads()

/** Loads the coupons suggested for the server-driven basket, which its session leaves out. Old ones show until then. */
export async function fetchSuggestedCoupons(cartId?: string) {
  // Begun before the request, so that its signal goes along with the query and both the write and
  // the log belong to this load.
  const load = couponLoads().begin()
  const { config, customer } = basketStore.getState()
  const asked = { cartId, brandCard: config.brandCard, customerToken: customer.token }
  try {
    const { cart } = await runQuery<Answer>('SUMMARY_FROM_CART', asked, load.signal)
    if (cart?.details?.success) load.write(actionCreators.CART.createFulfilledAction(readCart(cart.result)))
  } catch (failure) {
    // A load that is no longer the current one fails silently, since its result doesn't matter any
    // more.
    if (load.isCurrent()) logFailure('fetchSuggestedCoupons', failure)
  }
}
type Answer = { cart?: AnswerPart<CartRecord> }
