import { AppState } from 'react-native'
import type { Subscription } from './shell'

/** Whether the customer has the app in front. */
export const isInForeground = () => AppState.currentState === 'active'

/** Tells each time that the customer comes back to the app. */
export function onReturn(handler: () => void): Subscription {
  let wasInFront = isInForeground()
  return AppState.addEventListener('change', (state) => {
    const isInFront = state === 'active'
    if (isInFront && !wasInFront) handler()
    wasInFront = isInFront
  })
}
