import { useEffect, useState } from 'react'

const nextMidnight = () => new Date().setHours(24, 0, 0, 0)

/** The last minute of today; from midnight on, that of the next day. */
export function useTodaysEnd() {
  const [midnight, setMidnight] = useState(nextMidnight)
  useEffect(() => {
    const timer = setTimeout(() => setMidnight(nextMidnight()), midnight - Date.now())
    return () => clearTimeout(timer)
  }, [midnight])
  return new Date(midnight - 60000)
}
