import { View, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../../brand_views'
import { formatMoney } from '../../../core/formats'
import { screenWidth } from '../../../platform/screenSize'

/** A price with large reais and small cents. A long one is scaled down to fit. */
export function BigPrice({ amount, room }: { amount: number; room: number }) {
  const [whole = '', cents] = formatMoney(amount, 2, '').split(',')
  const large = screenWidth() === 320 ? 36 : 56
  // A digit is 0.57 times as wide as the font size; "R$ " and the cents are 1.5 times as wide as theirs.
  const scale = Math.min(1, room / (whole.length * large * 0.57 + 3 * small))
  const sized = (size: number): TextStyle => ({ fontSize: size * scale, lineHeight: size * scale * 1.15 })
  return (
    <View style={line}>
      <Text style={[text, sized(small), { alignSelf: 'flex-end', paddingBottom: scale * 4 }]}>R$ </Text>
      <Text style={[text, sized(large)]}>{whole}</Text>
      <Text style={[text, sized(small), { paddingTop: scale * 4 }]}>{`,${cents}`}</Text>
    </View>
  )
}

const small = 28
const line: ViewStyle = { flexDirection: 'row', alignItems: 'flex-start' }
const text: TextStyle = { color: 'white', fontWeight: 'bold' }
