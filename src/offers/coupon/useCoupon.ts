import { useEffect, useEffectEvent, useState } from 'react'
import type { BrandKey } from '../../core/brand'
import { orElse } from '../../core/failures'
import { loginGate } from '../../core/session'
import { showAlert } from '../../platform/alert'
import { failedNotice, replaceQuestion } from './couponNotices'
import { couponStep, isSameCoupon } from './couponStep'

/** What a screen provides for the coupons that it shows. */
export type CouponHost = {
  isLogged: () => Promise<boolean>
  /** Lets the customer log in; false when nobody did. */
  logIn: () => Promise<boolean>
  /** The code that the cart accepted last, on any screen. */
  getLastCoupon: () => Promise<string | null | undefined>
  /** Whether the cart accepted it; undefined if the customer has changed since. Rejects if the cart gave no answer. */
  applyCoupon: (coupon: string) => Promise<boolean | undefined>
  /** Called once the cart has accepted it. */
  onApplied: (coupon: string) => void
}

/** The state of a published coupon, and the press that applies it to the customer's cart. */
export function useCoupon(coupon: string, brand: BrandKey, host: CouponHost) {
  const { isLogged, logIn, getLastCoupon, applyCoupon, onApplied } = host
  /** The code that the cart accepted last; undefined until it is known. */
  const [current, setCurrent] = useState<string | null>()
  const [isApplying, setApplying] = useState(false)
  const [logInOnce] = useState(loginGate)

  const readCurrent = () => orElse('getLastCoupon error', null, getLastCoupon)
  const refresh = () => void readCurrent().then((code) => setCurrent(code ?? null))
  const start = useEffectEvent(refresh)
  useEffect(() => start(), [])

  async function apply() {
    setApplying(true)
    const isTaken = await orElse('applyCoupon error', 'unanswered' as const, () => applyCoupon(coupon))
    setApplying(false)
    if (isTaken === undefined) return
    if (isTaken === true) {
      setCurrent(coupon)
      return onApplied(coupon)
    }
    const { title, body } = failedNotice(brand, isTaken === false ? 'ended' : isTaken)
    showAlert(title, body, [{ text: 'OK' }])
  }

  /** After a login for its sake the coupon is applied without a question. */
  async function logInAndApply() {
    if (await logInOnce(() => orElse('logIn error', false, logIn))) await apply()
  }

  async function press() {
    const step = await orElse('isLogged error', 'nothing', async () =>
      couponStep(coupon, current, await isLogged()),
    )
    if (step === 'apply') return apply()
    // Not awaited, so that the coupon can be pressed again if the shell never answers the login.
    if (step === 'login') return void logInAndApply()
    if (step !== 'question') return
    const { title, body } = replaceQuestion(brand, current ?? '', coupon)
    showAlert(title, body, [
      { text: 'Cancelar', style: 'cancel' },
      { text: 'Substituir', onPress: () => void apply() },
    ])
  }

  return {
    isLoading: current === undefined || isApplying,
    isApplied: isSameCoupon(coupon, current),
    /** Further presses are ignored until this one has been handled. */
    press,
    /** To be called when the cart's coupon may have changed. */
    refresh,
  }
}
