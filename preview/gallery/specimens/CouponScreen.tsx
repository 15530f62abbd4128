/*
 * Shows the coupon screens of the basket from data written here: an applied coupon, the same after
 * another code was refused, and the choice of coupons that fit the basket.
 */
import { CouponPromotionPage } from '../../../src/basket/coupon/CouponPromotionScreen'
import { CouponPage } from '../../../src/basket/coupon/CouponScreen'
import { InBasket } from '../InBasket'
import type { Specimens } from '../specimen'

const couponBenefits = [{ category: 'DISCOUNT', value: 50 }]
/**
 * Mirrors a list of components told apart by `rel`. The refusal adds an `error` entry and keeps
 * the applied coupon.
 */
const applied = [
  { rel: 'applied-coupon', payload: { couponId: 'BEMVINDO50', couponBenefits } },
  { rel: 'summary', payload: { total: 1749.9, couponBenefits } },
]
const page = { height: 480, paddingTop: 0 }

/**
 * The total of 1749.90 exceeds the 800 that CASA80 asks for, but falls short of the 2500 for
 * CASA200, which is therefore listed under `next`.
 */
export const specimens: Specimens = {
  'with a coupon': (
    <InBasket style={page}>
      <CouponPage data={{ components: applied }} />
    </InBasket>
  ),
  'another code was refused': (
    <InBasket style={page}>
      <CouponPage data={{ components: [...applied, { rel: 'error' }] }} />
    </InBasket>
  ),
  'coupons that fit the basket': (
    <InBasket style={{ ...page, height: 640 }}>
      <CouponPromotionPage
        applied={{ couponId: 'BEMVINDO50', discount: 50 }}
        eligible={{ couponId: 'CASA80', discount: 80, minPrice: 800 }}
        next={[{ couponId: 'CASA200', discount: 200, minPrice: 2500 }]}
        total={1749.9}
        isVisible
        hasError={false}
        isLoading={false}
      />
    </InBasket>
  ),
}
