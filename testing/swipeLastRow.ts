import { act } from '@testing-library/react-native'
import { createGestureController } from 'react-native-gesture-handler/jest-utils'

/** Drags the last row that can be dragged to the left, until its button stands there. */
export function swipeLastRow() {
  const finger = createGestureController('swipe')
  act(() => {
    finger.begin()
    finger.activate()
    finger.end({ translationX: -90 })
  })
}
