/*
 * Shows a product's price with its seal, and above it a small headline whose look depends on its
 * type.
 */
import { View, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../../brand_views'
import type { ProductCellRecord } from '../../../core/api'
import { BrandManager } from '../../../core/brand'
import { struckThrough } from '../../parts/PriceBlock'
import { PrimeSeal } from '../../parts/PrimeSeal'

/** The price on a slide, under its headline if that tells more than the price. */
export function SlidePrice({ product }: { product: ProductCellRecord }) {
  // A headline with the same text as the price is dropped, so the price isn't shown twice.
  const { priceHeadline: headline, price } = product
  const { size } = BrandManager.font
  // A former price is struck through: with 'R$ 100' as headline and 'R$ 80' as price, the first is
  // crossed out above the second. Other headlines are bold and smaller.
  const isFormer = headline?.type === 'PRICE_FROM'
  return (
    <View>
      {headline?.title && headline.title !== price && (
        <Text style={isFormer ? [struckThrough, { fontSize: size.sm }] : [bold, { fontSize: size.xs }]}>
          {headline.title}
        </Text>
      )}
      <View style={line}>
        <Text style={[bold, { fontSize: size.lg }]}>{price}</Text>
        <PrimeSeal product={product} style={{ width: 48 }} />
      </View>
    </View>
  )
}

const bold: TextStyle = { fontWeight: 'bold' }
const line: ViewStyle = { flexDirection: 'row', alignItems: 'center', gap: 8 }
