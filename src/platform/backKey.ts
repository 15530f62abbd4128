import { BackHandler } from 'react-native'
import type { Subscription } from './shell'

/** Asks the handler, before those that came earlier, when the customer presses the phone's back key. It answers whether it acted. */
export function onBackKey(handler: () => boolean): Subscription {
  return BackHandler.addEventListener('hardwareBackPress', handler)
}
