import { useEffect, useEffectEvent } from 'react'

/** Runs for the first value and for each new one, but not for undefined. */
export function useForEach(value: string | undefined, run: () => void) {
  const runNow = useEffectEvent(run)
  useEffect(() => {
    if (value !== undefined) runNow()
  }, [value])
}
