import { cartOf } from '../cart'
import { basketLines, totalOf } from './basketLines'
import type { Visit } from './session'

type Coupon = { couponId: string; category: 'DISCOUNT' | 'CASHBACK'; percent: number; minimum: number }

/** The coupons that work, the smallest basket first. */
const coupons: Coupon[] = [
  { couponId: 'BEMVINDO5', category: 'DISCOUNT', percent: 5, minimum: 0 },
  { couponId: 'VOLTA10', category: 'CASHBACK', percent: 10, minimum: 10000 },
  { couponId: 'CASA10', category: 'DISCOUNT', percent: 10, minimum: 30000 },
  { couponId: 'TUDO15', category: 'DISCOUNT', percent: 15, minimum: 150000 },
]

const productsTotal = ({ world, session }: Visit) => totalOf(basketLines(world, session.cartId))
const valueOf = ({ percent }: Coupon, total: number) => Math.round((total * percent) / 100)

export const findCoupon = (code: string) =>
  coupons.find(({ couponId }) => couponId === code.trim().toUpperCase())

/** The coupon that the basket holds, and what it brings, in cents: nothing while the basket is too small for it. */
export function appliedCoupon(visit: Visit) {
  const { coupon: code } = cartOf(visit.world, visit.session.cartId)
  const coupon = code && findCoupon(code)
  if (!coupon) return undefined
  const total = productsTotal(visit)
  return { ...coupon, cents: total >= coupon.minimum ? valueOf(coupon, total) : 0 }
}

/** What the coupon takes off the total. */
export function discountOf(visit: Visit) {
  const coupon = appliedCoupon(visit)
  return coupon?.category === 'DISCOUNT' ? coupon.cents : 0
}

export const benefitsOf = (visit: Visit) => {
  const { category, cents = 0 } = appliedCoupon(visit) ?? {}
  return cents ? [{ category, value: cents / 100 }] : []
}

/** The coupons to choose from: the best one that the basket is large enough for, and those of a larger one. */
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
