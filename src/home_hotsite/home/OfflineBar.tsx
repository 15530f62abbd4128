import { View, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../brand_views'
import { BrandManager } from '../../core/brand'

/** Tells the customer that what the home shows may be old. */
export function OfflineBar() {
  const { button, buttonText } = BrandManager.buttons.primary
  return (
    <View accessibilityRole="alert" style={[bar, { backgroundColor: button?.backgroundColor }]}>
      <Text style={[text, { color: buttonText.color }]}>Oops, parece que você está sem internet :(</Text>
    </View>
  )
}

const bar: ViewStyle = { paddingVertical: 10, paddingHorizontal: 12 }
const text: TextStyle = { fontSize: 14, fontWeight: 'bold', textAlign: 'center' }
