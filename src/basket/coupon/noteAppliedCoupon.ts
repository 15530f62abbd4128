import { noteLastCoupon } from '../../offers'
import type { BffScreenResponse } from '../bff/protocol'
import { findBffPayload } from '../bff/readers'
import { BFF_COMPONENTS } from '../bff/vocabulary'
import type { AppliedCouponPayload } from './couponBenefit'

/** Remembers which coupon the basket has, so that the coupons on other screens show it as applied. */
export function noteAppliedCoupon({ components }: BffScreenResponse) {
  const { couponId = '' } = findBffPayload<AppliedCouponPayload>(components, BFF_COMPONENTS.APPLIED_COUPON)
  void noteLastCoupon(couponId)
}
