import { useEffect, useState, type ReactNode } from 'react'
import { Animated, type StyleProp, type ViewStyle } from 'react-native'
import { motion } from '../platform/motion'

/** Fades its children in, `delay` milliseconds after `visible` turns true. */
export function FadeIn({ visible, delay = 0, duration = 300, style, children }: FadeInProps) {
  const [opacity] = useState(() => new Animated.Value(0))
  useEffect(() => {
    if (!visible) return
    const fade = Animated.timing(opacity, { toValue: 1, duration, delay, ...motion })
    fade.start()
    return () => fade.stop()
  }, [visible, delay, duration, opacity])
  return <Animated.View style={[style, { opacity }]}>{children}</Animated.View>
}
export type FadeInProps = {
  visible: boolean
  delay?: number
  duration?: number
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}
