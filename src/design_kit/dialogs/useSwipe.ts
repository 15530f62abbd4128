import { Animated } from 'react-native'
import { usePanGesture } from 'react-native-gesture-handler'
import { motion } from '../../platform/motion'

const still: [number, number] = [-10, 10]
const upright = { axis: 'y', far: 'translationY', speed: 'velocityY', failOffsetX: still } as const
const level = { axis: 'x', far: 'translationX', speed: 'velocityX', failOffsetY: still } as const
/** `way` is the sign of the distance. */
const swipes = {
  up: { ...upright, way: -1, activeOffsetY: -10 },
  down: { ...upright, way: 1, activeOffsetY: 10 },
  left: { ...level, way: -1, activeOffsetX: -10 },
  right: { ...level, way: 1, activeOffsetX: 10 },
} as const
export type SwipeDirection = keyof typeof swipes

/** A drag that takes the content along one way. Let go far or fast enough, it counts as a swipe. */
export function useSwipe(
  place: Animated.ValueXY,
  direction: SwipeDirection | null | undefined,
  onSwipe: (() => void) | null | undefined,
) {
  const { axis, far, speed, way, ...bounds } = swipes[direction ?? 'down']
  return usePanGesture({
    ...bounds,
    enabled: Boolean(direction && onSwipe),
    runOnJS: true,
    onUpdate: (event) => place[axis].setValue(way * Math.max(0, way * event[far])),
    onDeactivate: (event) => {
      Animated.spring(place[axis], { toValue: 0, bounciness: 0, ...motion }).start()
      if (isSwipe(way * event[far], way * event[speed])) onSwipe?.()
    },
  })
}

/** Whether a drag that was let go was meant as a swipe: by its distance, or its speed. */
const isSwipe = (distance: number, speed: number) => distance > 120 || speed > 800
