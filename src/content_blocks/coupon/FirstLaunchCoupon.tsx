/*
 * Loads whether the coupon is offered and already copied, and draws nothing until that is known.
 * From then on a press, or the activation event of any coupon, decides what the button says.
 */
import { useEffect, useEffectEvent, useState } from 'react'
import { appEvents } from '../../core/events'
import { useLoad } from '../../core/loading'
import { isSameCoupon } from '../../offers'
import type { CouponProps } from './CouponProps'
import { copyCode, isStillCopied, readFirstLaunchCode, reportCopy } from './firstLaunchCode'
import { FirstLaunchCouponView } from './FirstLaunchCouponView'

/** A coupon whose code the customer copies. It shows on the app's first launch alone. */
export function FirstLaunchCoupon(props: CouponProps) {
  const { coupon } = props
  const { state } = useLoad(coupon, () => readFirstLaunchCode(coupon))
  // Undefined means that nothing has happened since loading, so the loaded answer counts. False
  // must stay distinct from it, as it overrules a loaded true.
  const [isCopiedNow, setCopied] = useState<boolean>()
  // The same code counts as copied at once; for another one, the stored state is asked again.
  const follow = useEffectEvent(async (other: string) =>
    setCopied(isSameCoupon(other, coupon) || (await isStillCopied(coupon))),
  )
  useEffect(() => {
    const following = appEvents.addListener('crossCupom:activated', (other) => void follow(other))
    return () => following.remove()
  }, [])
  if (state.status !== 'ready' || !state.data.isOffered) return null
  const isCopied = isCopiedNow ?? state.data.isCopied
  function press() {
    // This runs before setCopied, so repeated presses copy again but report once.
    if (!isCopied) reportCopy(coupon)
    copyCode(coupon)
    setCopied(true)
  }
  return <FirstLaunchCouponView {...props} isCopied={isCopied} onPress={press} />
}
