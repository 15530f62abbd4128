import { useEffect, useEffectEvent } from 'react'
import { CouponCard } from '../../brand_views'
import { BrandManager } from '../../core/brand'
import { appEvents } from '../../core/events'
import { useCustomerChange } from '../../core/session'
import { useCoupon } from '../../offers'
import { cartHost } from './cartHost'
import type { CouponProps } from './CouponProps'
import { forgetLastCoupon } from './forgetLastCoupon'

/** A coupon that a press puts into the customer's cart. It follows what the other coupons on the device do. */
export function CartCoupon(props: CouponProps) {
  const { refresh, press, ...state } = useCoupon(props.coupon, BrandManager.brand, cartHost)
  const follow = useEffectEvent(refresh)
  useEffect(() => {
    forgetLastCoupon()
    const following = appEvents.addListener('crossCupom:activated', () => follow())
    return () => following.remove()
  }, [])
  // The next customer's cart has another coupon, or none.
  useCustomerChange(refresh)
  return <CouponCard {...props} {...state} onPress={press} />
}
