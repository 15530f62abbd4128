/*
 * Wraps content in a spring that runs once on mounting, from 100 below up to its own place.
 */
import { useEffect, useState, type ReactNode } from 'react'
import { Animated, type ViewStyle } from 'react-native'
import { FadeIn } from '../../../brand_views'
import { motion } from '../../../platform/motion'

/** Springs into place when it appears, and fades in if asked to. */
export function Rise({ fades, style, children }: RiseProps) {
  // The state initialiser creates the value once, so rerenders don't restart the movement.
  // Unmounting stops the spring.
  const [translateY] = useState(() => new Animated.Value(100))
  useEffect(() => {
    const rise = Animated.spring(translateY, { toValue: 0, speed: 5, bounciness: 10, ...motion })
    rise.start()
    return () => rise.stop()
  }, [translateY])
  const moving = <Animated.View style={[style, { transform: [{ translateY }] }]}>{children}</Animated.View>
  return fades ? <FadeIn visible>{moving}</FadeIn> : moving
}
type RiseProps = { fades?: boolean; style?: ViewStyle; children: ReactNode }
