/*
 * Lays out one product as a raised card: picture and stars on the left, then stamps, name, an
 * optional headline, price and former price from top to bottom. ProductCell picks this layout when
 * the running brand is teka, and adds the touch handling and the badge around it. The card only
 * draws, showing the price texts as they arrive in the record.
 */
import { View, type ImageStyle, type ViewStyle } from 'react-native'
import { BrandCard, Text } from '../../../brand_views'
import { BrandManager } from '../../../core/brand'
import { BrandSlot } from '../../parts/BrandSlot'
import { DiscountFlag } from '../../parts/DiscountFlag'
import { PrimeSeal } from '../../parts/PrimeSeal'
import { ProductConditionStamp } from '../../parts/ProductConditionStamp'
import { ProductPicture } from '../../parts/ProductPicture'
import { RatingStars } from '../../parts/RatingStars'
import { FormerPrice, RowPrice } from './prices'
import { ProductName } from './ProductName'
import type { RowProps } from './RowProps'

/** A raised card, with stamps above the name. */
export function CardRow({ product, numberOfLines }: RowProps) {
  // priceHeadline is drawn for the type OFFER_QUANTITY alone; a headline of another type is left
  // out.
  const { name, image, discountBadgeText, rating, price, priceHeadline, priceFrom, installment } = product
  const { size } = BrandManager.font
  return (
    <BrandCard brand={BrandManager.brand} elevation style={card}>
      <View style={row}>
        <View style={pictureBox}>
          <ProductPicture image={image} style={picture} />
          <RatingStars rating={rating} size={10} />
        </View>
        <View style={{ flex: 1 }}>
          <View style={[line, { gap: 4 }]}>
            <BrandSlot name="SuggestStamp" product={product} />
            <ProductConditionStamp product={product} screen="home" />
            <DiscountFlag discountBadgeText={discountBadgeText} style={{ top: 3 }} />
          </View>
          <ProductName name={name} numberOfLines={numberOfLines} />
          {priceHeadline?.type === 'OFFER_QUANTITY' && (
            <Text style={{ fontSize: size.sm, color: '#4A4A4A' }}>{priceHeadline.title}</Text>
          )}
          <View style={[line, { flexWrap: 'wrap' }]}>
            <RowPrice price={price} />
            <PrimeSeal product={product} />
          </View>
          <View style={[line, { flexWrap: 'wrap' }]}>
            <FormerPrice priceFrom={priceFrom} />
            {installment && <Text style={{ fontSize: size.xs, color: '#9B9B9B' }}>{installment}</Text>}
          </View>
        </View>
      </View>
    </BrandCard>
  )
}

/**
 * ProductCell moves its badge by the same 4 from the top and left for this brand, so a change to
 * this margin calls for one there.
 */
const card: ViewStyle = { minHeight: 110, margin: 4 }
/**
 * There is no left padding because the picture brings its own: 60 centred in a box of 80 leaves 10
 * on each side, equal to the padding on the right.
 */
const row: ViewStyle = {
  flex: 1,
  flexDirection: 'row',
  alignItems: 'center',
  paddingVertical: 6,
  paddingRight: 10,
}
/**
 * The picture takes 60 and its margin 10, which leaves 10 of the 80 for the stars.
 */
const pictureBox: ViewStyle = { width: 80, height: 80, alignItems: 'center' }
const picture: ImageStyle = { width: 60, height: 60, marginBottom: 10 }
/**
 * Used for the stamps and for both price lines. The price lines add wrapping, so what doesn't fit
 * beside a long price moves below it.
 */
const line: ViewStyle = { flexDirection: 'row', alignItems: 'center' }
