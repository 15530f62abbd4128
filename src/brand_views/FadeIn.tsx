import { useEffect, useState, type ReactNode } from 'react'
import { Animated, type StyleProp, type ViewStyle } from 'react-native'
import { motion } from '../platform/motion'

/** Fades its children in, `delay` milliseconds after `visible` turns true. They may rise into their place meanwhile. */
export function FadeIn({ visible, delay = 0, duration = 300, rise = 0, style, children }: FadeInProps) {
  const [opacity] = useState(() => new Animated.Value(0))
  useEffect(() => {
    if (!visible) return
    const fade = Animated.timing(opacity, { toValue: 1, duration, delay, ...motion })
    fade.start()
    return () => fade.stop()
  }, [visible, delay, duration, opacity])
  const translateY = opacity.interpolate({ inputRange: [0, 1], outputRange: [rise, 0] })
  return (
    <Animated.View style={[style, { opacity }, rise > 0 && { transform: [{ translateY }] }]}>
      {children}
    </Animated.View>
  )
}
export type FadeInProps = {
  visible: boolean
  delay?: number
  duration?: number
  /** From how far below its place, in pixels. */
  rise?: number
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}
