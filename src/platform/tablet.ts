import { Platform } from 'react-native'

/** Only iOS tells tablets apart. */
export const isTablet = Platform.OS === 'ios' && Platform.isPad
