import { useEffect, useEffectEvent } from 'react'

/**
 * Asks when the screen appears and, where an interval is given, again and again until the screen goes.
 * An answer that comes after the one to a later question is dropped.
 */
export function usePolling<Data>(
  ask: () => Promise<Data>,
  onAnswer: (data: Data) => void,
  interval?: number,
) {
  const askNow = useEffectEvent(ask)
  const hand = useEffectEvent(onAnswer)
  useEffect(() => {
    let isGone = false
    let asked = 0
    let answered = 0
    function turn() {
      const question = ++asked
      askNow().then(
        (data) => {
          if (isGone || question < answered) return
          answered = question
          hand(data)
        },
        () => undefined,
      )
    }
    turn()
    const timer = interval && setInterval(turn, interval)
    return () => {
      isGone = true
      if (timer) clearInterval(timer)
    }
  }, [interval])
}
