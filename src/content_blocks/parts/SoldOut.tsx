import { View, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../brand_views'
import { BrandManager } from '../../core/brand'

/** Stands in place of the price of a product that can't be bought. */
export function SoldOut() {
  const size = { fontSize: BrandManager.font.size.sm }
  return (
    <View style={line}>
      <Text style={[text, size, { fontWeight: 'bold' }]}>Ops! </Text>
      <Text style={[text, size]}>Já vendemos todo o estoque.</Text>
    </View>
  )
}

const line: ViewStyle = { flexDirection: 'row', alignItems: 'center', paddingVertical: 13, marginVertical: 4 }
const text: TextStyle = { color: '#CCCCCC', textAlign: 'center', lineHeight: 14 }
