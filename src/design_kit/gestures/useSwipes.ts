import { usePanGesture } from 'react-native-gesture-handler'
import type { SwipeDirection } from '../dialogs/useSwipe'

/** A distance that no drag reaches, for directions that are left to other gestures. */
const never = 100000

/** Recognises swipes over content that doesn't move. Directions without an action are left to the gestures around it. */
export function useSwipes({ up, down, left, right, testID }: Swipes) {
  return usePanGesture({
    testID,
    runOnJS: true,
    activeOffsetX: [left ? -10 : -never, right ? 10 : never],
    activeOffsetY: [up ? -10 : -never, down ? 10 : never],
    onDeactivate: ({ translationX: x, translationY: y, velocityX, velocityY }) => {
      const isLevel = Math.abs(x) > Math.abs(y)
      const [distance, speed] = isLevel ? [x, velocityX] : [y, velocityY]
      if (Math.abs(distance) < 50 && Math.abs(speed) < 500) return
      const [back, on] = isLevel ? [left, right] : [up, down]
      const action = distance < 0 ? back : on
      action?.()
    },
  })
}
type Swipes = Partial<Record<SwipeDirection, () => void>> & { testID?: string }
