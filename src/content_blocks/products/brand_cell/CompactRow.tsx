/*
 * Lays out one product as a flat row, with a rounded picture beside a column of discount, stars,
 * name, condition, price and installment. ProductCell picks it when the running brand is pilo.
 * Unlike the other two layouts, it shows no former price.
 */
import { View, type ImageStyle, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../../brand_views'
import { BrandManager } from '../../../core/brand'
import { DiscountFlag } from '../../parts/DiscountFlag'
import { ProductConditionStamp } from '../../parts/ProductConditionStamp'
import { ProductPicture } from '../../parts/ProductPicture'
import { RatingStars } from '../../parts/RatingStars'
import { ProductName } from './ProductName'
import type { RowProps } from './RowProps'

/** Picture and a large price in the brand's colour. */
export function CompactRow({ product, numberOfLines }: RowProps) {
  // The installment text is shortened as it is drawn: "3x de R$ 10 sem juros" becomes "3x de R$ 10
  // s/juros". Only the first match is replaced, and a text without the phrase stays as it is.
  const { name, image, discountBadgeText, rating, price, installment } = product
  const { colors, font } = BrandManager
  return (
    <View style={row}>
      <ProductPicture image={image} style={picture} />
      <View style={column}>
        <View style={line}>
          <DiscountFlag discountBadgeText={discountBadgeText} style={{ marginRight: 10 }} />
          <RatingStars rating={rating} size={10} />
        </View>
        <ProductName name={name} numberOfLines={numberOfLines} />
        <ProductConditionStamp product={product} screen="home" />
        <Text style={[priceText, { fontSize: font.size.xxl, color: colors.primary }]}>{price}</Text>
        {installment && (
          <Text style={{ fontSize: font.size.xs, color: '#9B9B9B' }}>
            {installment.replace('sem juros', 's/juros')}
          </Text>
        )}
      </View>
    </View>
  )
}

const row: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  paddingVertical: 8,
  paddingRight: 10,
  marginVertical: 4,
}
const picture: ImageStyle = { width: 75, height: 75, borderRadius: 8, marginRight: 10 }
/**
 * Takes the width that the picture leaves, so long names wrap inside it. Its padding of 12 adds to
 * the picture's margin of 10, which makes 22 between picture and text.
 */
const column: ViewStyle = { flex: 1, justifyContent: 'center', paddingLeft: 12 }
const line: ViewStyle = { flexDirection: 'row', alignItems: 'center' }
/**
 * Size and colour come from the brand and are added on render.
 */
const priceText: TextStyle = { fontWeight: 'bold' }
