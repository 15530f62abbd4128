import { useEffect, useState } from 'react'
import { readDate } from '../../core/formats'

const hour = 3600000
const minute = 60000
/** Where a bar waits whose last day hasn't begun, or that has no end: it is never seen empty. */
const least = 1 / 16

/** How much of the last day before an end has run. */
export function shareOfLastDay(finalDate: string | undefined, now: number) {
  const hours = (readDate(finalDate ?? '').valueOf() - now) / hour
  return hours < 22.5 ? Math.min(1, 1 - hours / 24) : least
}

/** The same, minute by minute. */
export function useShareOfLastDay(finalDate: string | undefined) {
  const [now, setNow] = useState(Date.now)
  useEffect(() => {
    const timer = setInterval(() => setNow(Date.now()), minute)
    return () => clearInterval(timer)
  }, [])
  return shareOfLastDay(finalDate, now)
}
