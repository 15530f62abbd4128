/*
 * Sets a product's picture at the left and its texts at the right, in a row as wide as the screen.
 * Stock decides the middle of the texts: a product in stock shows its stars and SlidePrice,
 * another shows a framed notice in their place. A press anywhere on the row hands back the whole
 * product.
 */
import { Image, View, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../../brand_views'
import type { ProductCellRecord } from '../../../core/api'
import { BrandManager } from '../../../core/brand'
import { Touchable } from '../../../design_kit'
import { screenWidth } from '../../../platform/screenSize'
import { isInStock } from '../../parts/productState'
import { RatingStars } from '../../parts/RatingStars'
import { SlidePrice } from './SlidePrice'

/** A product beside its picture. */
export function GalleryProductSlide({ content: product, galleryHeight, onPress }: GalleryProductSlideProps) {
  // A rating of 0 or none draws no stars. The choice ends in null because a bare 0 inside a View
  // would be drawn as text, which React Native refuses outside a Text.
  const { image, name, sku, rating, installment } = product
  const { font, colors } = BrandManager
  return (
    <Touchable
      onPress={() => onPress(product)}
      style={[row, { width: screenWidth(), height: galleryHeight }]}
    >
      <View style={{ width: '45%', alignItems: 'center' }}>
        <Image source={{ uri: image }} resizeMode="contain" style={{ width: '85%', height: '100%' }} />
      </View>
      <View style={texts}>
        <Text
          numberOfLines={screenWidth() < 375 ? 2 : 3}
          style={{ fontSize: font.size.md, color: colors.darkGray }}
        >
          {name}
        </Text>
        {sku?.diff && (
          <Text numberOfLines={1} style={{ fontSize: font.size.lg }}>
            {sku.diff}
          </Text>
        )}
        {isInStock(product) && rating ? <RatingStars rating={rating} size={13} /> : null}
        {isInStock(product) ? <SlidePrice product={product} /> : <Unavailable />}
        {installment && <Text style={{ fontSize: font.size.xs, color: colors.darkGray }}>{installment}</Text>}
      </View>
    </Touchable>
  )
}
type GalleryProductSlideProps = {
  content: ProductCellRecord
  galleryHeight: number
  /**
   * Gets the record itself; in the slideshow, its opener picks the product id out of it.
   */
  onPress: (product: ProductCellRecord) => void
}

/**
 * Stands where the price would; its border and font size come from the brand at each drawing.
 */
function Unavailable() {
  const { font, colors } = BrandManager
  return (
    <View style={[box, { borderColor: colors.gray }]}>
      <Text style={[boxText, { fontSize: font.size.xs }]}>PRODUTO INDISPONÍVEL</Text>
    </View>
  )
}

const row: ViewStyle = { flexDirection: 'row' }
/**
 * Together with the picture's 45% this fills the row. The padding lies inside the 55%, so it
 * narrows the texts without pushing the row past the screen.
 */
const texts: ViewStyle = { width: '55%', justifyContent: 'center', gap: 4, paddingRight: 12 }
const box: ViewStyle = { padding: 8, borderWidth: 1 }
const boxText: TextStyle = { fontWeight: 'bold', textAlign: 'center' }
