import { useRef } from 'react'
import { logFailure } from '../../core/failures'

/** While the promise that a press returned is pending, further presses are ignored, also those before the next render. */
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
