/*
 * Shows a fixed phrase for a product with two or more conditions and no `priceFrom`.
 */
import { View, type TextStyle } from 'react-native'
import { Text } from '../Text'
import type { StampProps } from './StampProps'

/** Says that a price is the lowest of several conditions. */
export function FromLabel({ product, style }: StampProps) {
  // A missing product or list counts as 0 conditions, so nothing is drawn.
  if (product?.priceFrom || (product?.conditions?.length ?? 0) < 2) return null
  return (
    <View style={[{ alignItems: 'center', justifyContent: 'center' }, style]}>
      <Text style={text}>a partir de</Text>
    </View>
  )
}

const text: TextStyle = { fontSize: 14, color: '#505050', marginRight: 4 }
