import { noteLastCoupon } from '../../offers'
import type { BffScreenResponse } from '../bff/protocol'
import { findBffPayload } from '../bff/readers'
import { BFF_COMPONENTS } from '../bff/vocabulary'
import type { AppliedCouponPayload } from './couponBenefit'

/** The coupons on the screens below show which of them the basket has now. */
export function noteAppliedCoupon({ components }: BffScreenResponse) {
  const { couponId = '' } = findBffPayload<AppliedCouponPayload>(components, BFF_COMPONENTS.APPLIED_COUPON)
  void noteLastCoupon(couponId)
}
