/** What the shop's coupons take off, and from which worth of products on; in cents. */
export const coupons = [
  { id: 'LEVE15', cents: 1500, from: 10000 },
  { id: 'LEVE50', cents: 5000, from: 50000 },
  { id: 'LEVE150', cents: 15000, from: 200000 },
]

const form = /^[A-Z]+(\d+)$/
export const isCoupon = (code: string) => form.test(code)

/** A coupon's number is what it takes off, in reais. */
export const couponCents = (code?: string) => Number(form.exec(code ?? '')?.[1] ?? 0) * 100
