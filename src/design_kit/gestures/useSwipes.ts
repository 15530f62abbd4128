import { usePanGesture } from 'react-native-gesture-handler'
import type { SwipeDirection } from '../dialogs/useSwipe'

/** Farther than any screen: a drag that way belongs to somebody else. */
const never = 100000

/** Swipes in several directions over content that stays where it is. A direction without an action is left to what lies around. */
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
