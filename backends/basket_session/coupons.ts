import { cartOf } from '../basket/cart'
import { coupons, findCoupon, valueOf, type Coupon } from '../basket/coupons'
import { totalsIn } from './delivery'
import type { Visit } from './session'

const productsTotal = (visit: Visit) => totalsIn(visit).products

/** The basket's coupon with its discount in cents, which is 0 while the basket is below the minimum. */
export function appliedCoupon(visit: Visit) {
  const { coupon: code } = cartOf(visit.world, visit.session.cartId)
  const coupon = findCoupon(code)
  return coupon && { ...coupon, cents: valueOf(coupon, productsTotal(visit)) }
}

export const benefitsOf = (visit: Visit) => {
  const { category, cents = 0 } = appliedCoupon(visit) ?? {}
  return cents ? [{ category, value: cents / 100 }] : []
}

/** The suggested coupons: the best one for the current basket, and those that need a larger one. */
export function suggestedCoupons(visit: Visit) {
  const total = productsTotal(visit)
  const applied = appliedCoupon(visit)?.couponId
  const show = (coupon: Coupon) => ({
    couponId: coupon.couponId,
    discount: valueOf(coupon, Math.max(total, coupon.minimum)) / 100,
    minPrice: coupon.minimum / 100 || undefined,
  })
  const discounts = coupons.filter(
    ({ category, couponId }) => category === 'DISCOUNT' && couponId !== applied,
  )
  const eligible = discounts.findLast(({ minimum }) => minimum <= total)
  return {
    eligibleCoupon: eligible && show(eligible),
    nextEligibleCoupons: discounts.filter(({ minimum }) => minimum > total).map(show),
  }
}
