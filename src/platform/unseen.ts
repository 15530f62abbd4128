import type { ViewStyle } from 'react-native'

/** What is out of sight takes no touches; `aria-hidden` does the same for screen readers. */
export const unseen: ViewStyle = { pointerEvents: 'none' }
