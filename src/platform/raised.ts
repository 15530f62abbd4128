import { Platform, type ViewStyle } from 'react-native'

/** Lifts a box over its ground. Android alone draws the shadow that belongs to a height; elsewhere this one looks like it. */
export const raised = (elevation: number): ViewStyle =>
  Platform.OS === 'android'
    ? { elevation }
    : { boxShadow: `0 ${elevation / 2}px ${elevation * 1.5}px #0000003d` }
