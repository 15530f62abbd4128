import { Vibration } from 'react-native'

/** The short buzz with which a long press answers. */
export const vibrate = () => Vibration.vibrate([0, 30])
