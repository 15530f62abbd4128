import { View, type ViewStyle } from 'react-native'
import type { ProductCellRecord } from '../../../core/api'
import { Button, Text } from '../../../design_kit'
import { getBuyBoxTitle, totalPrice } from './totals'

/** What the chosen products cost together, and the button that buys them. */
export function BuyBox({ products, sending, onPress }: BuyBoxProps) {
  return (
    <View style={box}>
      <Text size="sm">{getBuyBoxTitle(products.length)}</Text>
      {products.length > 0 && (
        <Text strong size="lg" color="primary">
          {totalPrice(products)}
        </Text>
      )}
      <Button
        id="btn-buy"
        variant="primary"
        value="comprar"
        fullWidth
        icon={{ image: 'icon-basket', width: 15, height: 15, position: 'before' }}
        loading={sending}
        disabled={sending || !products.length}
        onPress={onPress}
      />
    </View>
  )
}
type BuyBoxProps = { products: ProductCellRecord[]; sending: boolean; onPress: () => Promise<void> }

const box: ViewStyle = {
  height: 140,
  alignItems: 'center',
  justifyContent: 'center',
  gap: 8,
  paddingHorizontal: 24,
}
