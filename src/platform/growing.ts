import type { TextStyle } from 'react-native'

/** Lets a field of several lines be as high as its text: on a phone it is so by itself. */
export const growing: TextStyle = {}
