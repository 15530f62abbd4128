import type { ViewStyle } from 'react-native'

/** What is out of sight takes no touches; `aria-hidden` says the same to whoever listens to the screen. */
export const unseen: ViewStyle = { pointerEvents: 'none' }
