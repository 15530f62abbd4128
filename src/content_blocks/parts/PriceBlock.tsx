/*
 * Shows the price part of a product cell. Stock is asked first: a product that is sold out gets
 * SoldOut in place of headline, price and seal alike. Otherwise the headline, if it has a title,
 * stands above the price, and PrimeSeal decides for itself whether to follow it.
 */
import { View, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../brand_views'
import type { ProductCellRecord } from '../../core/api'
import { BrandManager } from '../../core/brand'
import { screenWidth } from '../../platform/screenSize'
import { PrimeSeal } from './PrimeSeal'
import { isInStock } from './productState'
import { SoldOut } from './SoldOut'

/** A product's price under its headline, or that it is sold out. */
export function PriceBlock({ product }: { product: PricedProduct }) {
  // A headline of type 'PRICE_FROM' is a former price and is struck through; others are plain grey
  // text.
  const { priceHeadline: headline, price } = product
  if (!isInStock(product)) return <SoldOut />
  return (
    <>
      {headline?.title && (
        <Text
          style={[
            headlineText,
            { fontSize: BrandManager.font.size.xs },
            headline.type === 'PRICE_FROM' && struckThrough,
          ]}
        >
          {headline.title}
        </Text>
      )}
      <View style={line}>
        <Text style={[priceText, { fontSize: screenWidth() < 350 ? 16 : 17 }]}>{price}</Text>
        <PrimeSeal product={product} style={{ width: 40, height: 12 }} />
      </View>
    </>
  )
}
/**
 * Only what this block and its helpers read, so a caller needn't have a whole product record.
 */
type PricedProduct = Pick<ProductCellRecord, 'stock' | 'priceHeadline' | 'price' | 'prime'>

/** How a former price is written. */
export const struckThrough: TextStyle = { textDecorationLine: 'line-through' }

/** The seal of a long price stands under it. */
const line: ViewStyle = { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', minHeight: 20 }
const headlineText: TextStyle = { color: '#666666', textAlign: 'left' }
const priceText: TextStyle = { fontWeight: 'bold', color: 'black', marginRight: 10 }
