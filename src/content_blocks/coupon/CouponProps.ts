import type { CouponCardProps } from '../../brand_views'

/** What editors say of a coupon, and where presses lead. */
export type CouponProps = Omit<CouponCardProps, 'isLoading' | 'isApplied' | 'onPress'>
