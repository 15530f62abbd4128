export type Coupon = {
  couponId: string
  category: 'DISCOUNT' | 'CASHBACK'
  /** The discount: a percentage of the products' price, or a fixed amount in cents. */
  percent?: number
  cents?: number
  /** The minimum price of the products, in cents. */
  minimum: number
}

/** The coupons that the shop suggests, by their minimum. */
export const coupons: Coupon[] = [
  { couponId: 'BEMVINDO5', category: 'DISCOUNT', percent: 5, minimum: 0 },
  { couponId: 'VOLTA10', category: 'CASHBACK', percent: 10, minimum: 10000 },
  { couponId: 'CASA10', category: 'DISCOUNT', percent: 10, minimum: 30000 },
  { couponId: 'TUDO15', category: 'DISCOUNT', percent: 15, minimum: 150000 },
]
/** Coupons that banners and messages advertise. */
const published: Coupon[] = [
  { couponId: 'BEMVINDO15', category: 'DISCOUNT', percent: 15, minimum: 0 },
  { couponId: 'CHEGUEI30', category: 'DISCOUNT', cents: 3000, minimum: 0 },
  { couponId: 'VOLTE30', category: 'DISCOUNT', cents: 3000, minimum: 19900 },
]

export const findCoupon = (code = '') =>
  [...coupons, ...published].find(({ couponId }) => couponId === code.trim().toUpperCase())

/** The discount of a coupon in cents; 0 if the products cost less than its minimum. */
export const valueOf = ({ percent = 0, cents, minimum }: Coupon, products: number) =>
  products < minimum ? 0 : Math.min(products, cents ?? Math.round((products * percent) / 100))

/** The best discount for which a cart reaches the minimum. */
export const suggestedCoupon = (products: number) =>
  coupons.findLast(({ category, minimum }) => category === 'DISCOUNT' && minimum <= products)
