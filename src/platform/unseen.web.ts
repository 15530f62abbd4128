import type { ViewStyle } from 'react-native'

/** Also out of reach for the keyboard and the browser's text search, once it has had the time to slide or fade away. */
export const unseen = {
  pointerEvents: 'none',
  visibility: 'hidden',
  transitionProperty: 'visibility',
  transitionDelay: '500ms',
} as ViewStyle
