import { Platform, type ViewStyle } from 'react-native'

/** Raises a box above what is behind it. Only Android draws a shadow for a height; elsewhere a similar one is given. */
export const raised = (elevation: number): ViewStyle =>
  Platform.OS === 'android'
    ? { elevation }
    : { boxShadow: `0 ${elevation / 2}px ${elevation * 1.5}px #0000003d` }
