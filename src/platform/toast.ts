import { Alert, ToastAndroid } from 'react-native'
import { osName } from './os'

/** A short message at the foot of the screen that goes away by itself. An iPhone has none and shows an alert. */
export function showToast(message: string) {
  if (osName === 'ios') Alert.alert(message)
  else ToastAndroid.show(message, ToastAndroid.SHORT)
}
