import { useEffect, useState } from 'react'
import { Animated, Easing, type EasingFunction } from 'react-native'
import { motion } from '../../platform/motion'

/** A share between 0 and 1 that moves to each new value, from wherever it is by then. */
export function useMovingShare(
  share: number,
  { duration, easing, startsAt = share, byPhone = true }: Movement,
) {
  const toValue = shareOf(share)
  const [moving] = useState(() => new Animated.Value(shareOf(startsAt)))
  useEffect(() => {
    if (!duration) return moving.setValue(toValue)
    const useNativeDriver = byPhone && motion.useNativeDriver
    const timing = { duration, easing: easing ?? Easing.inOut(Easing.ease), useNativeDriver }
    const move = Animated.timing(moving, { toValue, ...timing })
    move.start()
    return () => move.stop()
  }, [moving, toValue, duration, easing, byPhone])
  return moving
}
type Movement = {
  duration: number
  easing?: EasingFunction
  startsAt?: number
  /** Off for what can't be animated on the native thread, such as a width. */
  byPhone?: boolean
}

/** Limits a share to the range from 0 to 1. */
export const shareOf = (share: number) => Math.max(0, Math.min(1, share || 0))
