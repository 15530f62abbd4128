type Code = string | null | undefined

/** Whether two codes name the same coupon, whatever their case. An empty one names none. */
export const isSameCoupon = (code: Code, other: Code) =>
  Boolean(code) && code?.toUpperCase() === other?.toUpperCase()

/** What a press on a coupon leads to: a cart takes one coupon, so that one in the place of another is a question. */
export function couponStep(coupon: string, current: Code, isLogged: boolean) {
  if (isSameCoupon(coupon, current)) return 'nothing'
  if (!isLogged) return 'login'
  return current ? 'question' : 'apply'
}
