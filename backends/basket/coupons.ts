export type Coupon = {
  couponId: string
  category: 'DISCOUNT' | 'CASHBACK'
  /** What it brings: a share of the products in per cent, or so many cents. */
  percent?: number
  cents?: number
  /** The least that the products must be worth, in cents. */
  minimum: number
}

/** The coupons that the shop offers, the smallest cart first. */
export const coupons: Coupon[] = [
  { couponId: 'BEMVINDO5', category: 'DISCOUNT', percent: 5, minimum: 0 },
  { couponId: 'VOLTA10', category: 'CASHBACK', percent: 10, minimum: 10000 },
  { couponId: 'CASA10', category: 'DISCOUNT', percent: 10, minimum: 30000 },
  { couponId: 'TUDO15', category: 'DISCOUNT', percent: 15, minimum: 150000 },
]
/** Those that banners and messages tell. */
const published: Coupon[] = [
  { couponId: 'BEMVINDO15', category: 'DISCOUNT', percent: 15, minimum: 0 },
  { couponId: 'CHEGUEI30', category: 'DISCOUNT', cents: 3000, minimum: 0 },
  { couponId: 'VOLTE30', category: 'DISCOUNT', cents: 3000, minimum: 19900 },
]

export const findCoupon = (code = '') =>
  [...coupons, ...published].find(({ couponId }) => couponId === code.trim().toUpperCase())

/** What a coupon brings for products of so many cents: nothing while they are worth too little for it. */
export const valueOf = ({ percent = 0, cents, minimum }: Coupon, products: number) =>
  products < minimum ? 0 : Math.min(products, cents ?? Math.round((products * percent) / 100))

/** The best discount that a cart is worth enough for. */
export const suggestedCoupon = (products: number) =>
  coupons.findLast(({ category, minimum }) => category === 'DISCOUNT' && minimum <= products)
