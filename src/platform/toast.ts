import { Alert, ToastAndroid } from 'react-native'
import { osName } from './os'

type Host = (message: string) => void
let hosts: Host[] = []

/** A short message that goes away by itself. An iPhone has none: there the newest `ToastHost` draws it. */
export function showToast(message: string) {
  if (osName === 'ios') hosts.at(-1)?.(message)
  else ToastAndroid.show(message, ToastAndroid.SHORT)
}

/** A toast which an iPhone's customer has to confirm. */
export function showNotice(message: string) {
  if (osName === 'ios') Alert.alert(message)
  else showToast(message)
}

export function hostToasts(host: Host) {
  hosts = [...hosts, host]
  return () => {
    hosts = hosts.filter((one) => one !== host)
  }
}
