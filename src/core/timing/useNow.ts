import { useEffect, useState } from 'react'
import { readDate } from '../formats'

/** The longest that a timer can wait: 24 days. */
const longest = 2 ** 31 - 1

/** The time in milliseconds, which is read again as soon as one of these ends has come. */
export function useNow(ends: readonly (string | Date | null | undefined)[]) {
  const [now, setNow] = useState(() => Date.now())
  const moments = ends.map((end) => readDate(end ?? '').valueOf())
  const next = Math.min(...moments.filter((moment) => moment > now))
  useEffect(() => {
    if (next === Infinity) return
    const timer = setTimeout(() => setNow(Date.now()), Math.min(next - Date.now(), longest))
    return () => clearTimeout(timer)
  }, [next, now])
  return now
}
