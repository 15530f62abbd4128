/*
 * Draws a small coloured tag with an arrow icon and the given text, or nothing when the text is
 * missing or empty.
 */
import { View, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from './Text'
import { Svg } from '../design_kit'

/** How much cheaper something is, in the upper right corner of its picture. */
export function DiscountBadge({ text, colour = '#00a826' }: { text?: string; colour?: string }) {
  if (!text) return null
  return (
    <View style={[tag, { backgroundColor: colour }]}>
      <Svg image="icon-arrow-discount" width={10} height={10} fill="white" />
      <Text style={label}>{text}</Text>
    </View>
  )
}

/**
 * Positioned absolutely, so it takes no room in the layout and sits in the corner of the view that
 * holds it.
 */
const tag: ViewStyle = {
  position: 'absolute',
  top: 0,
  right: 0,
  width: 44,
  height: 18,
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'center',
  gap: 2,
}
const label: TextStyle = { fontSize: 12, color: 'white' }
