import { useEffect, useState } from 'react'
import { readDate } from '../formats'
import { remaining } from './countdown'

/**
 * The time left until an end, read from the clock each second: nothing before the first second has passed
 * or where the end is missing or unreadable, and zeros once it has come.
 */
export function useCountdown(finalDate: string | Date | null | undefined) {
  const end = readDate(finalDate ?? '').valueOf()
  const [tick, setTick] = useState({ end: NaN, now: 0 })

  useEffect(() => {
    if (Number.isNaN(end)) return
    const timer = setInterval(() => {
      const now = Math.floor(Date.now() / 1000) * 1000
      setTick({ end, now })
      if (now >= end) clearInterval(timer)
    }, 1000)
    return () => clearInterval(timer)
  }, [end])

  return tick.end === end ? remaining(end, tick.now) : undefined
}
