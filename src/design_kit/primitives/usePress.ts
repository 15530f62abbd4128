import { useRef } from 'react'
import { logFailure } from '../../core/failures'

/** A press that returns a promise holds further ones until that settles, also those that come before anything is drawn. */
export function usePress(onPress?: () => unknown) {
  const isHeld = useRef(false)
  return () => {
    if (isHeld.current) return
    const outcome = onPress?.()
    if (!(outcome instanceof Promise)) return
    isHeld.current = true
    void outcome
      .catch((failure: unknown) => logFailure('onPress error: ', failure))
      .finally(() => (isHeld.current = false))
  }
}
