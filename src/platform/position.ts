import { PermissionsAndroid } from 'react-native'
import { locate } from './locate'
import { osName } from './os'

/** Where the device is. Android asks the customer first; after a refusal there is no position. */
export async function currentPosition() {
  if (osName === 'android') await PermissionsAndroid.request('android.permission.ACCESS_FINE_LOCATION')
  return locate()
}
