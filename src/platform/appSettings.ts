import { Linking } from 'react-native'

/** Opens this app's own page in the system's settings. */
export const openAppSettings = () => Linking.openSettings()
