import { BackHandler } from 'react-native'
import type { Subscription } from './shell'

/**
 * Calls the handler when the phone's back key is pressed, before those registered earlier. It returns whether it handled
 * the press.
 */
export function onBackKey(handler: () => boolean): Subscription {
  return BackHandler.addEventListener('hardwareBackPress', handler)
}
