import { Animated } from 'react-native'
import { usePanGesture } from 'react-native-gesture-handler'
import { motion } from '../../platform/motion'

const still: [number, number] = [-10, 10]
const swipes = {
  down: { axis: 'y', far: 'translationY', speed: 'velocityY', activeOffsetY: 10, failOffsetX: still },
  right: { axis: 'x', far: 'translationX', speed: 'velocityX', activeOffsetX: 10, failOffsetY: still },
} as const
export type SwipeDirection = keyof typeof swipes

/** A drag that takes the content along one way. Let go far or fast enough, it counts as a swipe. */
export function useSwipe(
  place: Animated.ValueXY,
  direction: SwipeDirection | null | undefined,
  onSwipe: (() => void) | null | undefined,
) {
  const { axis, far, speed, ...bounds } = swipes[direction ?? 'down']
  return usePanGesture({
    ...bounds,
    enabled: Boolean(direction && onSwipe),
    runOnJS: true,
    onUpdate: (event) => place[axis].setValue(Math.max(0, event[far])),
    onDeactivate: (event) => {
      Animated.spring(place[axis], { toValue: 0, bounciness: 0, ...motion }).start()
      if (event[far] > 120 || event[speed] > 800) onSwipe?.()
    },
  })
}
