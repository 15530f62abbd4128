/*
 * Draws a product as a row that can be pressed, with the picture on the left and the name,
 * `sku.diff`, rating and price on the right. The memo compares `prodId` alone, so while that stays
 * the same, new props from the list, such as another price or stock, don't reach the row. The
 * thumbnail has the same id as its key, so a row that is given another product starts its fade
 * again.
 */
import { memo } from 'react'
import { Image, View, type ImageStyle, type TextStyle, type ViewStyle } from 'react-native'
import { DiscountBadge, Text } from '../../../brand_views'
import { RatingStars } from '../../../content_blocks'
import { readDate } from '../../../core/formats'
import { useNow } from '../../../core/timing'
import { Touchable } from '../../../design_kit'
import { osName } from '../../../platform/os'
import { screenWidth } from '../../../platform/screenSize'
import { ProductRowPrice, type RowPrice } from './ProductRowPrice'
import { ProgressiveThumbnail } from './ProgressiveThumbnail'

/** A product in a list with its rating and price. Memoised: only another product redraws it. */
export const OfferProductRow = memo(Row, (before, after) => before.prodId === after.prodId)

function Row({ prodId, onPress, ...product }: OfferProductRowProps) {
  const { name, image, badgeImage, discountBadgeText, rating, numReviews, launchingAt, sku } = product
  // Stock comes as text: a missing value or "false" counts as sold out, which also hides the
  // rating and the pre-sale label.
  const isInStock = product.stock === 'true'
  // An invalid date has the value NaN, which no comparison finds greater, so such a product isn't
  // shown as a pre-sale.
  const isPreSale = readDate(launchingAt ?? '').valueOf() > useNow([launchingAt])
  // A third of the screen's width, kept between 100 and 120: 320 gives 106.7, and 360 or more
  // gives 120.
  const size = Math.min(Math.max(screenWidth() / 3, 100), 120)
  return (
    <Touchable onPress={onPress} style={row}>
      <View style={{ width: size, height: size, marginHorizontal: 10, marginVertical: 12 }}>
        <ProgressiveThumbnail
          key={prodId}
          thumbnailSource={{ uri: image }}
          source={{ uri: image }}
          resizeMode="cover"
          style={{ width: size, height: size }}
        />
        {badgeImage && <Image source={{ uri: badgeImage }} style={badge} />}
        <DiscountBadge text={discountBadgeText} />
      </View>
      <View style={{ flex: 1, paddingVertical: 12, paddingRight: 10 }}>
        <Text numberOfLines={2} style={text}>
          {name}
        </Text>
        {sku?.diff && (
          <Text numberOfLines={1} style={[text, { fontWeight: '500' }]}>
            {sku.diff}
          </Text>
        )}
        <View style={reviews}>
          {!!rating && isInStock && (
            <>
              <RatingStars rating={rating} size={13} spacing={2} />
              <Text style={{ fontSize: 12, color: '#666' }}>{numReviews}</Text>
            </>
          )}
        </View>
        {isPreSale && isInStock && <Text style={preSale}>Pré-Venda</Text>}
        <ProductRowPrice {...product} isInStock={isInStock} />
      </View>
    </Touchable>
  )
}
type OfferProductRowProps = RowPrice & {
  prodId: string
  name: string
  /** "true" for what can be bought. */
  stock?: string
  image?: string
  badgeImage?: string
  discountBadgeText?: string
  rating?: number
  numReviews?: number | string
  launchingAt?: string | Date
  sku?: { diff?: string }
  /**
   * Must keep working for as long as `prodId` stays the same, since the memo ignores a newer
   * function until then.
   */
  onPress: () => void
}

const row: ViewStyle = {
  flexDirection: 'row',
  backgroundColor: 'white',
  borderColor: '#EBEEF0',
  ...(osName === 'ios'
    ? { borderBottomWidth: 3, borderLeftWidth: 10, borderRightWidth: 10 }
    : { borderBottomWidth: 1 }),
}
const badge: ImageStyle = { position: 'absolute', top: 0, left: 0, width: 44, height: 44 }
const text: TextStyle = { fontSize: 14, color: '#333' }
/**
 * The fixed height keeps the place of the rating even where none shows, so its absence doesn't
 * move the price up.
 */
const reviews: ViewStyle = { flexDirection: 'row', alignItems: 'center', gap: 4, height: 20 }
const preSale: TextStyle = {
  alignSelf: 'flex-start',
  paddingVertical: 2,
  paddingHorizontal: 6,
  borderWidth: 1,
  borderRadius: 3,
  borderColor: '#ccc',
  fontSize: 12,
  fontWeight: 'bold',
  color: '#666',
}
