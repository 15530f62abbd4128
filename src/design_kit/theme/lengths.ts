import type { ViewStyle } from 'react-native'

/** Reads "0px 14px" and its like (one to four lengths, top first) as a native padding or margin. */
export function lengthsOf(property: 'padding' | 'margin', text: string): ViewStyle {
  const [top = 0, right = top, bottom = top, left = right] = text.trim().split(/\s+/).map(parseFloat)
  return {
    [`${property}Top`]: top,
    [`${property}Right`]: right,
    [`${property}Bottom`]: bottom,
    [`${property}Left`]: left,
  }
}
