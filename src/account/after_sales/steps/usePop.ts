/*
 * Gives a style to put on an animated view and a function that shrinks it to 0.8 and springs it
 * back to full size.
 */
import { useState } from 'react'
import { Animated, type ViewStyle } from 'react-native'
import { motion } from '../../../platform/motion'

/** A short bounce that draws attention to a block. */
export function usePop() {
  const [scale] = useState(() => new Animated.Value(1))
  function pop() {
    scale.setValue(0.8)
    Animated.spring(scale, { toValue: 1, speed: 5, bounciness: 10, ...motion }).start()
  }
  const style: Animated.WithAnimatedValue<ViewStyle> = { transform: [{ scale }] }
  return { pop, style }
}
