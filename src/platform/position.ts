import Geolocation from '@react-native-community/geolocation'
import { PermissionsAndroid } from 'react-native'
import { osName } from './os'

export type DevicePosition = { coords: { latitude: number; longitude: number } }
/** A fresh position is wanted, within 20 seconds. */
const wishes = { enableHighAccuracy: true, timeout: 20000, maximumAge: 1000 }

/** Where the device is; fails when it doesn't tell. Android asks the customer first, who may refuse. */
export async function currentPosition() {
  if (osName === 'android') await PermissionsAndroid.request('android.permission.ACCESS_FINE_LOCATION')
  return new Promise<DevicePosition>((resolve, reject) =>
    Geolocation.getCurrentPosition(resolve, ({ message }) => reject(new Error(message)), wishes),
  )
}
