/*
 * Shows a section's title as bold text that screen readers announce as a header.
 */
import { View, type TextStyle, type ViewStyle } from 'react-native'
import { ScalableText } from './ScalableText'

export function CardTitle({ title, fontSize = 24 }: CardTitleProps) {
  // Without a title the 24 of margin around the text goes too, so the body starts at the card's
  // top.
  if (!title) return null
  return (
    <View style={roundedTop}>
      <ScalableText accessibilityRole="header" style={[text, { fontSize }]}>
        {title}
      </ScalableText>
    </View>
  )
}
type CardTitleProps = { title?: string; fontSize?: number }

const roundedTop: ViewStyle = { borderTopLeftRadius: 4, borderTopRightRadius: 4 }
const text: TextStyle = { color: '#000', fontWeight: 'bold', margin: 24 }
