import { AppState } from 'react-native'

/** Whether the customer has the app in front. */
export const isInForeground = () => AppState.currentState === 'active'
