import { useEffect, useRef, useState, type ReactNode } from 'react'
import { Animated, type StyleProp, type ViewStyle } from 'react-native'
import { motion } from '../platform/motion'

/**
 * Fades its children in, `delay` milliseconds after `visible` turns true. They may rise into their place meanwhile, or grow
 * into their size. When `visible` turns false again they fade out, and then give their room back.
 */
export function FadeIn(props: FadeInProps) {
  const { visible, delay = 0, duration = 300, rise = 0, growsFrom = 1, style, children } = props
  const [opacity] = useState(() => new Animated.Value(0))
  const hasCome = useRef(false)
  const [isGone, setGone] = useState(false)
  if (visible && isGone) setGone(false)
  useEffect(() => {
    if (!visible && !hasCome.current) return
    hasCome.current = true
    const fade = Animated.timing(opacity, { toValue: visible ? 1 : 0, duration, delay, ...motion })
    fade.start(({ finished }) => finished && !visible && setGone(true))
    return () => fade.stop()
  }, [visible, delay, duration, opacity])
  if (isGone && !visible) return null
  const translateY = opacity.interpolate({ inputRange: [0, 1], outputRange: [rise, 0] })
  const scale = opacity.interpolate({ inputRange: [0, 1], outputRange: [growsFrom, 1] })
  const moves = rise > 0 || growsFrom !== 1
  return (
    <Animated.View style={[style, { opacity }, moves && { transform: [{ translateY }, { scale }] }]}>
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
  /** The part of their size that they begin with. */
  growsFrom?: number
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}
