import { act } from '@testing-library/react-native'
import { createGestureController } from 'react-native-gesture-handler/jest-utils'

/** Swipes the last row that allows it to a side, until the button behind it is visible. */
export function swipeLastRow(side: 'left' | 'right' = 'left') {
  const finger = createGestureController('swipe')
  act(() => {
    finger.begin()
    finger.activate()
    finger.end({ translationX: side === 'left' ? -90 : 90 })
  })
}
