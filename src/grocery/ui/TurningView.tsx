/*
 * Animates a rotation from a single value that runs between 0 and 1. The value outlives renders,
 * so a change of `active` turns on from wherever the last move stopped.
 */
import { useEffect, useState, type ReactNode } from 'react'
import { Animated } from 'react-native'
import { motion } from '../../platform/motion'

/** Turns what it holds by a quarter while it is active. */
export function TurningView({ children, active, duration = 300 }: TurningViewProps) {
  const [turn] = useState(() => new Animated.Value(0))
  useEffect(() => {
    const move = Animated.timing(turn, { toValue: Number(active), duration, ...motion })
    move.start()
    // Halts a move under way before the next one starts, and on unmount.
    return () => move.stop()
  }, [turn, active, duration])
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '90deg'] })
  return <Animated.View style={{ transform: [{ rotate }] }}>{children}</Animated.View>
}
type TurningViewProps = { children: ReactNode; active: boolean; duration?: number }
