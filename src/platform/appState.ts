import { AppState } from 'react-native'
import type { Subscription } from './shell'

/** Whether the app is in front: now, and on every change. */
export const appState = {
  isActive: () => AppState.currentState === 'active',
  onChange: (handler: (isActive: boolean) => void): Subscription =>
    AppState.addEventListener('change', (state) => handler(state === 'active')),
}
