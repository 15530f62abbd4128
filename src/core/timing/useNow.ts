import { useEffect, useState } from 'react'
import { readDate } from '../formats'

/** The longest delay that a timer takes: 24 days. */
const longest = 2 ** 31 - 1

/** The current time in milliseconds, updated as soon as one of these ends has passed. */
export function useNow(ends: readonly (string | Date | null | undefined)[]) {
  const [now, setNow] = useState(() => Date.now())
  const moments = ends.map((end) => readDate(end ?? '').valueOf())
  const next = Math.min(...moments.filter((moment) => moment > now))
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined
    const wait = () => {
      timer = setTimeout(turn, Math.min(next - Date.now(), longest))
    }
    const turn = () => (Date.now() < next ? wait() : setNow(Date.now()))
    if (next < Infinity) wait()
    return () => clearTimeout(timer)
  }, [next])
  return now
}
