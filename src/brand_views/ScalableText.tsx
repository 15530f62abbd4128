import { Dimensions, StyleSheet, type TextProps } from 'react-native'
import { Text } from './Text'

let smallerSide: number | undefined

/** Text whose size follows the width of the device's screen. */
export function ScalableText({ deviceBaseWidth = 375, style, ...props }: ScalableTextProps) {
  const { fontSize = 14, lineHeight = fontSize * 1.2 } = StyleSheet.flatten(style) ?? {}
  const scale = windowSide() / deviceBaseWidth
  const scaled = { fontSize: Math.round(fontSize * scale), lineHeight: Math.round(lineHeight * scale) }
  return <Text {...props} style={[style, scaled]} />
}
export type ScalableTextProps = TextProps & { deviceBaseWidth?: number }

/** Measured once, so that turning the phone doesn't change the texts. */
function windowSide() {
  const { width, height } = Dimensions.get('window')
  return (smallerSide ??= Math.min(width, height))
}
