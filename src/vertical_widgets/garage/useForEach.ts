import { useEffect, useEffectEvent } from 'react'

/** Runs for the first value and for each new one; nothing runs while there is none. */
export function useForEach(value: string | undefined, run: () => void) {
  const runNow = useEffectEvent(run)
  useEffect(() => {
    if (value !== undefined) runNow()
  }, [value])
}
