import { ToastAndroid } from 'react-native'

/** A short message at the foot of the screen that goes away by itself. */
export function showToast(message: string) {
  ToastAndroid.show(message, ToastAndroid.SHORT)
}
