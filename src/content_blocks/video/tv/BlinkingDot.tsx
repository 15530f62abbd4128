import { useEffect, useState } from 'react'
import { Animated, type ViewStyle } from 'react-native'
import { motion } from '../../../platform/motion'

/** Says that something is live. */
export function BlinkingDot() {
  const [opacity] = useState(() => new Animated.Value(0))
  useEffect(() => {
    const turnTo = (toValue: number) => Animated.timing(opacity, { toValue, duration: 500, ...motion })
    const blinking = Animated.loop(Animated.sequence([Animated.delay(700), turnTo(0), turnTo(1)]))
    blinking.start()
    return () => blinking.stop()
  }, [opacity])
  return <Animated.View style={[dot, { opacity }]} />
}

const dot: ViewStyle = { width: 10, height: 10, borderRadius: 5, backgroundColor: '#FE8328' }
