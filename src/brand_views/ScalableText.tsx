/*
 * Flattens the given style, then lays a scaled font size and line height over it.
 */
import { StyleSheet, type TextProps } from 'react-native'
import { screenHeight, screenWidth } from '../platform/screenSize'
import { Text } from './Text'

/** Text whose size follows the width of the device's screen. */
export function ScalableText({ deviceBaseWidth = 375, style, ...props }: ScalableTextProps) {
  const { fontSize = 14, lineHeight = fontSize * 1.2 } = StyleSheet.flatten(style) ?? {}
  // The shorter side keeps the size steady when the phone is turned. On 360 the scale is 360 / 375
  // = 0.96, so 14 becomes 13.44, rounded to 13.
  const scale = Math.min(screenWidth(), screenHeight()) / deviceBaseWidth
  const scaled = { fontSize: Math.round(fontSize * scale), lineHeight: Math.round(lineHeight * scale) }
  return <Text {...props} style={[style, scaled]} />
}
type ScalableTextProps = TextProps & { deviceBaseWidth?: number }
