/*
 * Turns the raw payloads of the applied coupon and of the coupon summary into typed objects, and
 * tells discounts from cashback. Both payloads share one reader for their list of benefits.
 */
import { fieldsOf, listOf, readNumber, readText } from '../../core/answers'
import { getLocale } from '../texts/getLocale'

/** A coupon's discount, or its cashback. */
type CouponBenefit = { category?: string; value?: number }
export type AppliedCouponPayload = { couponId?: string; couponBenefits?: CouponBenefit[] }
export type CouponSummaryPayload = { total?: number; couponBenefits?: CouponBenefit[] }

const couponBenefits = listOf<CouponBenefit>({ category: readText, value: readNumber })
export const readAppliedCoupon = fieldsOf<AppliedCouponPayload>({ couponId: readText, couponBenefits })
export const readCouponSummary = fieldsOf<CouponSummaryPayload>({ total: readNumber, couponBenefits })

/**
 * The match is exact, so a benefit without a category, or with another one, counts as a discount.
 */
export const isCashback = ({ category }: CouponBenefit) => category === 'CASHBACK'

export function benefitLabel(benefit: CouponBenefit) {
  const { cashbackValue, value } = getLocale().coupon
  return isCashback(benefit) ? cashbackValue : value
}
