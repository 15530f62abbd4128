import { useState } from 'react'

function nextMidnight() {
  const now = new Date()
  return new Date(now.getFullYear(), now.getMonth(), now.getDate() + 1)
}

/** The midnight that ends an offer of the day. Yesterday's stays over until the next one takes its place. */
export function useDayEnd(offer: object) {
  const [day, setDay] = useState(() => ({ offer, end: nextMidnight() }))
  if (day.offer !== offer) setDay({ offer, end: nextMidnight() })
  return day.end
}
