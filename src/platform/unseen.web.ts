import type { ViewStyle } from 'react-native'

/** Nor do keyboard and text search reach it, once it has had the time to slide or fade away. */
export const unseen = {
  pointerEvents: 'none',
  visibility: 'hidden',
  transitionProperty: 'visibility',
  transitionDelay: '500ms',
} as ViewStyle
