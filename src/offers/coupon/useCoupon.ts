import { useEffect, useEffectEvent } from 'react'
import type { BrandKey } from '../../core/brand'
import { orElse } from '../../core/failures'
import { useWrittenState } from '../../core/loading'
import { showAlert } from '../../platform/alert'
import { failedNotice, replaceQuestion } from './couponNotices'
import { couponStep, isSameCoupon } from './couponStep'

/** What a coupon needs of whoever shows it. */
export type CouponHost = {
  isLogged: () => Promise<boolean>
  /** Lets the customer log in; false when nobody did. */
  logIn: () => Promise<boolean>
  /** The code that the cart took last, from whatever coupon; none without one. */
  getLastCoupon: () => Promise<string | null | undefined>
  /** Whether the cart takes it; nothing when that concerns nobody any more. Rejects where the cart didn't say. */
  applyCoupon: (coupon: string) => Promise<boolean | undefined>
  /** Called once the cart has taken it. */
  onApplied: (coupon: string) => void
}

type CouponState = {
  /** The code that the cart took last; missing until it is known. */
  current?: string | null
  /** Whether a press is still being followed, and whether it has come to the cart. */
  phase: 'idle' | 'pressed' | 'applying'
}

/** A published coupon that goes into the customer's cart: where it stands, and what a press on it does. */
export function useCoupon(coupon: string, brand: BrandKey, host: CouponHost) {
  const { isLogged, logIn, getLastCoupon, applyCoupon, onApplied } = host
  const [{ current, phase }, write, read] = useWrittenState<CouponState>({ phase: 'idle' })
  const change = (changes: Partial<CouponState>) => write((now) => ({ ...now, ...changes }))

  const refresh = async () =>
    change({ current: (await orElse('getLastCoupon error', null, getLastCoupon)) ?? null })
  const start = useEffectEvent(refresh)
  useEffect(() => void start(), [])

  async function apply() {
    change({ phase: 'applying' })
    const isTaken = await orElse('applyCoupon error', 'unanswered' as const, () => applyCoupon(coupon))
    change(isTaken === true ? { phase: 'idle', current: coupon } : { phase: 'idle' })
    if (isTaken === true) return onApplied(coupon)
    if (isTaken === undefined) return
    const { title, body } = failedNotice(brand, isTaken === false ? 'ended' : isTaken)
    showAlert(title, body, [{ text: 'OK' }])
  }

  async function press() {
    const now = read()
    if (now.phase !== 'idle' || now.current === undefined) return
    change({ phase: 'pressed' })
    const step = await orElse('isLogged error', 'nothing', async () =>
      couponStep(coupon, now.current, await isLogged()),
    )
    // Who has just logged in has said what they want: no question follows.
    const goesOn = step === 'apply' || (step === 'login' && (await orElse('logIn error', false, logIn)))
    if (goesOn) return apply()
    change({ phase: 'idle' })
    if (step !== 'question') return
    const { title, body } = replaceQuestion(brand, now.current ?? '', coupon)
    showAlert(title, body, [
      { text: 'Cancelar', style: 'cancel' },
      { text: 'Substituir', onPress: () => void apply() },
    ])
  }

  return {
    isLoading: current === undefined || phase === 'applying',
    isApplied: isSameCoupon(coupon, current),
    press: () => void press(),
    /** To be called when the cart may have taken another coupon, or lost its own. */
    refresh: () => void refresh(),
  }
}
