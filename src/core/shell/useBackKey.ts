import { useEffect, useEffectEvent } from 'react'
import { onBackKey } from '../../platform/backKey'
import { useIsCovered } from './ShellScreen'

/**
 * Acts on the phone's back key while `isActive`. Of several that wait for it, the one that began last gets it.
 * A press that is meant for another screen, which lies over the component's own, is left to that one.
 */
export function useBackKey(onBack: () => void, isActive = true) {
  const isCovered = useIsCovered()
  const press = useEffectEvent(() => {
    if (isCovered()) return false
    onBack()
    return true
  })
  useEffect(() => {
    if (!isActive) return
    const listening = onBackKey(() => press())
    return () => listening.remove()
  }, [isActive])
}
