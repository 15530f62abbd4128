/*
 * Maps `isUp` to an animated number, 0 for down and 1 for up, and that number to a rotation of 0
 * to 180 degrees.
 */
import { useEffect, useState } from 'react'
import { Animated } from 'react-native'
import { Svg } from '../../design_kit'
import { motion } from '../../platform/motion'

/** An arrow that points down, and turns when `isUp` changes. */
export function TurningArrow({ isUp }: { isUp: boolean }) {
  // Created once, already at its end position, so the arrow doesn't turn when it first appears.
  const [turn] = useState(() => new Animated.Value(isUp ? 1 : 0))
  useEffect(() => {
    const move = Animated.timing(turn, { toValue: isUp ? 1 : 0, duration: 500, ...motion })
    move.start()
    // Stops a turn that is still running when `isUp` changes, and the next one sets out from the
    // angle reached.
    return () => move.stop()
  }, [isUp, turn])
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '180deg'] })
  return (
    <Animated.View style={{ transform: [{ rotate }] }}>
      <Svg image="icon-arrow" width={14} height={14} fill="#666" />
    </Animated.View>
  )
}
