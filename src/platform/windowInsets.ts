import { Platform } from 'react-native'
import { initialWindowMetrics } from 'react-native-safe-area-context'

const none = { top: 0, bottom: 0 }

/** The safe area's insets on an iPhone, for windows that cover the whole screen. Android keeps its windows clear itself. */
export const windowInsets = () => (Platform.OS === 'ios' && initialWindowMetrics?.insets) || none
