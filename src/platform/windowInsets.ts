import { Platform } from 'react-native'
import { initialWindowMetrics } from 'react-native-safe-area-context'

const none = { top: 0, bottom: 0 }

/** What an iPhone's notch and home bar take of a window over the whole screen. Android keeps its windows clear of such things. */
export const windowInsets = () => (Platform.OS === 'ios' && initialWindowMetrics?.insets) || none
