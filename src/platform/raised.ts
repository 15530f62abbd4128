import type { ViewStyle } from 'react-native'

/** Lifts a box over its ground: the system draws the shadow that belongs to the height. */
export const raised = (elevation: number): ViewStyle => ({ elevation })
