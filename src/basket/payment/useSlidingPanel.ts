import { useEffect, useRef, useState } from 'react'
import { Animated } from 'react-native'
import { motion } from '../../platform/motion'

/** How far below its final position the panel starts. */
const hidden = 500
const slide = (place: Animated.Value, toValue: number, duration: number) =>
  Animated.timing(place, { toValue, duration, ...motion })

/** A panel that slides up when it opens. `leave` slides it down, once, and calls `close` after the given time. */
export function useSlidingPanel() {
  const [place] = useState(() => new Animated.Value(hidden))
  const hasLeft = useRef(false)
  useEffect(() => {
    const rise = slide(place, 0, 1000)
    rise.start()
    return () => rise.stop()
  }, [place])

  function leave(duration: number, closeAfter: number, close: () => void) {
    if (hasLeft.current) return
    hasLeft.current = true
    slide(place, hidden, duration).start()
    setTimeout(close, closeAfter)
  }
  return { place, leave }
}
