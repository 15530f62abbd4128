import type { ViewStyle } from 'react-native'

/** A browser knows no height: this is the shadow that a phone draws for it. */
export const raised = (elevation: number): ViewStyle => ({
  boxShadow: `0 ${elevation / 2}px ${elevation * 1.5}px #0000003d`,
})
