import { useEffect, useEffectEvent } from 'react'
import { onBackKey } from '../../platform/backKey'
import { useIsCovered } from './ShellScreen'

/**
 * Handles the phone's back key while `isActive`. Of several handlers the newest is asked first. A screen that is covered
 * leaves the key to the one above it.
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
