/*
 * Derives all that the promotion page shows from the basket's state. Each component is found by
 * its rel, its payload goes through a reader, and gaps are filled so that the page gets a list and
 * a total in any case. Nothing is stored here; the result is computed anew on each call.
 */
import { fieldsOf, listOf, readNumber, readText } from '../../core/answers'
import { getBffData } from '../store/bffData'
import { getBffComponent, isComponentVisible } from '../bff/readers'
import { BFF_COMPONENTS } from '../bff/vocabulary'
import type { BasketState } from '../store/basketStore'

/** A coupon that the session offers. Amounts are in reais. */
export type PromotionCoupon = { couponId?: string; id?: string; discount?: number; minPrice?: number }
/**
 * The payload may hold null for either field, which is why known accepts it and next falls back to
 * an empty list.
 */
type Promotion = { eligibleCoupon?: PromotionCoupon | null; nextEligibleCoupons?: PromotionCoupon[] | null }

/**
 * Shared by the single coupon and the list, so both read the same four fields.
 */
const coupon = { couponId: readText, id: readText, discount: readNumber, minPrice: readNumber }
const readCoupon = fieldsOf<PromotionCoupon>(coupon)
const readPromotion = fieldsOf<Promotion>({
  eligibleCoupon: readCoupon,
  nextEligibleCoupons: listOf<PromotionCoupon>(coupon),
})
const readTotals = fieldsOf<{ products?: { total?: number } }>({ products: fieldsOf({ total: readNumber }) })

const { APPLIED_COUPON, COUPON_PROMOTION, SUMMARY, ERROR } = BFF_COMPONENTS
/**
 * An object without fields is truthy and would draw an empty card, so it counts as no coupon. {
 * id: 'NOVO' } has one key and passes.
 */
const known = (coupon?: PromotionCoupon | null) =>
  coupon && Object.keys(coupon).length > 0 ? coupon : undefined

/** The applied coupon, the one available for the basket, and those for a larger basket. */
export function promotionCouponsOf(state: BasketState) {
  const find = (rel: string) => getBffComponent(rel)(getBffData(state))
  const promotion = readPromotion(find(COUPON_PROMOTION).payload)
  const summary = readTotals(find(SUMMARY).payload)
  // isLoading holds while either the payment or the cart has a request under way. An error counts
  // by its presence alone, whatever its payload says.
  return {
    applied: known(readCoupon(find(APPLIED_COUPON).payload)),
    eligible: known(promotion.eligibleCoupon),
    next: promotion.nextEligibleCoupons ?? [],
    total: summary.products?.total ?? 0,
    isVisible: isComponentVisible(find(SUMMARY)),
    hasError: find(ERROR).rel !== undefined,
    isLoading: [state.paymentDomain, state.basketDomain.cart].some(({ status }) => status === 'REQUESTED'),
  }
}
export type PromotionCoupons = ReturnType<typeof promotionCouponsOf>
