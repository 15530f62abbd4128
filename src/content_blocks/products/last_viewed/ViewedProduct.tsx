/*
 * Draws one row of a list of viewed products: the thumbnail, a piece of the timeline and the name,
 * all inside one pressable. The caller says whether the row is the latest, and that changes only
 * the picture of the timeline piece.
 */
import { Image, type ImageStyle, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../../brand_views'
import type { ProductCellRecord } from '../../../core/api'
import { BrandManager, type BrandKey } from '../../../core/brand'
import { Touchable } from '../../../design_kit'
import { ProductThumbnail } from '../../parts/ProductThumbnail'

/** A product beside the line of time, which begins at the one seen last. */
export function ViewedProduct({ product, brand, isLatest, onPress }: ViewedProductProps) {
  // The tint recolours the timeline picture, so the same two pictures serve every brand: pilo
  // takes its primary colour, the others this green.
  const tintColor = isInBrandColour[brand] ? BrandManager.colors.primary : '#96C82D'
  return (
    <Touchable onPress={onPress} style={row}>
      <ProductThumbnail product={product} brand={brand} style={{ borderRadius: 8 }} />
      <Image
        source={isLatest ? assets.timelineLastItem : assets.timelineItem}
        style={[time, { tintColor }]}
      />
      <Text numberOfLines={2} style={[name, { fontSize: BrandManager.font.size.md }]}>
        {product.name}
      </Text>
    </Touchable>
  )
}
type ViewedProductProps = {
  product: ProductCellRecord
  brand: BrandKey
  isLatest: boolean
  onPress: () => void
}

const row: ViewStyle = { height: 92, flexDirection: 'row', alignItems: 'center' }
/**
 * As tall as the row and without a vertical margin, so that the pieces of rows stacked without a
 * gap join into one line. Change both heights together.
 */
const time: ImageStyle = { width: 20, height: 92, marginHorizontal: 22 }
const name: TextStyle = { flex: 1, color: 'black' }
const isInBrandColour: Record<BrandKey, boolean> = { ovra: false, teka: false, pilo: true, vrun: false }
