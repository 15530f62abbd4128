/*
 * Stacks the former price, struck through, on the price to pay, both aligned to the right.
 */
import { View, type TextStyle, type ViewStyle } from 'react-native'
import { getLocale } from '../../texts/getLocale'
import { Text } from '../../theme/Text'
import { toMoney } from '../../theme/toMoney'

/** A line's price, below its former price. */
export function LinePrice({
  salesPrice,
  originalPrice,
  enableProgressiveDiscount,
  isGiftProduct,
}: LinePriceProps) {
  // Both prices have to be known, and any difference counts, not just a reduction. 200 against
  // 179.9 shows the former price if `enableProgressiveDiscount` is set; 179.9 against 179.9
  // doesn't.
  const wasOther = originalPrice !== undefined && salesPrice !== undefined && originalPrice !== salesPrice
  // A gift shows the locale's text for free products, or its price if the locale has none.
  return (
    <View style={column}>
      {enableProgressiveDiscount && wasOther && <Text style={before}>{toMoney(originalPrice)}</Text>}
      <Text style={now}>{(isGiftProduct && getLocale().freeProduct) || toMoney(salesPrice)}</Text>
    </View>
  )
}
type LinePriceProps = {
  salesPrice?: number
  originalPrice?: number
  enableProgressiveDiscount?: boolean
  isGiftProduct?: boolean
}

const column: ViewStyle = { alignItems: 'flex-end', justifyContent: 'flex-end' }
const before: TextStyle = { fontSize: 14, textDecorationLine: 'line-through' }
const now: TextStyle = { fontSize: 18, color: 'black' }
