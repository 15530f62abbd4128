import { Vibration } from 'react-native'

/** Lets the phone answer a long press. Where it can't, nothing happens. */
export const vibrate = (milliseconds = 30) => Vibration.vibrate(milliseconds)
