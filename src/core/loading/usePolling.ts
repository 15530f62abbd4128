import { useEffect, useEffectEvent } from 'react'
import { createRunner } from './createRunner'

/**
 * Asks when the screen appears and, where an interval is given, repeatedly until the screen is left. Answers that arrive
 * out of order are dropped.
 */
export function usePolling<Data>(
  ask: (signal: AbortSignal) => Promise<Data>,
  onAnswer: (data: Data) => void,
  interval?: number,
) {
  const askNow = useEffectEvent(ask)
  const hand = useEffectEvent(onAnswer)
  useEffect(() => {
    const loads = createRunner((data: Data) => hand(data))
    function turn() {
      const { signal, write } = loads.refresh()
      askNow(signal).then(write, () => undefined)
    }
    turn()
    const timer = interval && setInterval(turn, interval)
    return () => {
      loads.cancel()
      if (timer) clearInterval(timer)
    }
  }, [interval])
}
