import { useEffect, useState } from 'react'
import { readDate } from '../formats'
import { remaining } from './countdown'

/**
 * The time left until an end, updated every second: undefined without a readable end, zeros once it has passed. The
 * first value comes after a second, or with `atOnce` immediately, marked by `isFirst`.
 */
export function useCountdown(finalDate: string | Date | null | undefined, atOnce = false) {
  const end = readDate(finalDate ?? '').valueOf()
  const [tick, setTick] = useState(() => ({ end: atOnce ? end : NaN, now: Date.now(), isFirst: true }))

  useEffect(() => {
    if (Number.isNaN(end)) return
    const timer = setInterval(() => {
      const now = Math.floor(Date.now() / 1000) * 1000
      setTick({ end, now, isFirst: false })
      if (now >= end) clearInterval(timer)
    }, 1000)
    return () => clearInterval(timer)
  }, [end])

  return tick.end === end ? { ...remaining(end, tick.now), isFirst: tick.isFirst } : undefined
}
