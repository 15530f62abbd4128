import { useEffect, useState } from 'react'
import { Animated, Easing, View, type ViewStyle } from 'react-native'
import { motion } from '../../platform/motion'

/** How far a pulse grows with each step. */
const growth = 2

/** A disc that grows out of its middle and fades, again and again. It takes no room and no touches. */
export function PulseCircle({ color = 'white', maxDiameter = 100, speed = 30 }: PulseCircleProps) {
  const [grown] = useState(() => new Animated.Value(0))
  useEffect(() => {
    const pulse = Animated.timing(grown, {
      toValue: 1,
      duration: (maxDiameter / growth) * speed,
      easing: Easing.linear,
      isInteraction: false,
      ...motion,
    })
    const pulsing = Animated.loop(pulse)
    pulsing.start()
    return () => pulsing.stop()
  }, [grown, maxDiameter, speed])

  const size = { width: maxDiameter, height: maxDiameter, borderRadius: maxDiameter / 2 }
  const opacity = grown.interpolate({ inputRange: [0, 0.5, 1], outputRange: [0.5, 0.5, 0] })
  return (
    <View style={middle}>
      <Animated.View style={[size, { backgroundColor: color, opacity, transform: [{ scale: grown }] }]} />
    </View>
  )
}
type PulseCircleProps = {
  color?: string
  maxDiameter?: number
  /** Milliseconds for each step of 2. */
  speed?: number
}

const middle: ViewStyle = {
  position: 'absolute',
  inset: -100,
  alignItems: 'center',
  justifyContent: 'center',
  pointerEvents: 'none',
}
