type Code = string | null | undefined

/** Whether two codes name the same coupon, whatever their case. An empty one names none. */
export const isSameCoupon = (code: Code, other: Code) =>
  Boolean(code) && code?.toUpperCase() === other?.toUpperCase()

/** What a press on a coupon leads to. A cart holds one coupon: whether to replace another one is asked first. */
export function couponStep(coupon: string, current: Code, isLogged: boolean) {
  if (isSameCoupon(coupon, current)) return 'nothing'
  if (!isLogged) return 'login'
  return current ? 'question' : 'apply'
}
