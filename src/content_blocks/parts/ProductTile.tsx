/*
 * Draws a product as a card to stand beside others. Name, rating, picture and prices follow one
 * another from top to bottom, and parts that may be missing keep some height, so that neighbouring
 * cards line up. Stock is asked in two places: a sold-out product loses its rating and gets a
 * notice where the prices would be.
 */
import { View, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../brand_views'
import type { ProductCellRecord } from '../../core/api'
import { BrandManager } from '../../core/brand'
import { Touchable } from '../../design_kit'
import { BrandSlot } from './BrandSlot'
import { struckThrough } from './PriceBlock'
import { isInStock } from './productState'
import { RatingStars } from './RatingStars'
import { TilePicture } from './TilePicture'

/** The `prodId` of a tile that only fills its place. */
export const placeholderId = 'PLACE_HOLDER'

/** A product as an upright card: name, rating, picture, prices. */
export function ProductTile({ imageSize, isLast, onPress, ...product }: ProductTileProps) {
  // `product` is what remains of the props once the layout ones are taken out, and is passed on
  // whole to the parts below.
  const { prodId, name } = product
  const { size } = BrandManager.font
  // Keeps the card's margin and border but has no content and can't be pressed. The caller's list
  // gives it its size.
  if (prodId === placeholderId) return <View style={[card, { backgroundColor: 'transparent' }]} />
  const width = { width: imageSize }
  return (
    <Touchable onPress={onPress} style={[card, isLast && { borderRightWidth: 0 }]}>
      <View style={[head, width]}>
        <BrandSlot name="FirstLine" product={product} style={{ marginBottom: 8 }} />
        <Text numberOfLines={2} style={[nameText, { fontSize: size.xs }]}>
          {name}
        </Text>
      </View>
      <Rating {...product} style={{ minWidth: imageSize }} />
      <TilePicture product={product} size={imageSize} />
      {isInStock(product) ? (
        <Prices {...product} style={{ maxWidth: imageSize + 20 }} />
      ) : (
        <SoldOutBox style={width} />
      )}
    </Touchable>
  )
}
/**
 * A product's fields are passed as props of the tile itself, beside those for layout.
 */
type ProductTileProps = ProductCellRecord & {
  /** The side of the picture, and the width of the texts. */
  imageSize: number
  /**
   * Drops the line on the right that parts this card from the next.
   */
  isLast?: boolean
  onPress: () => void
}

function Rating({ style, ...product }: ProductCellRecord & { style: ViewStyle }) {
  const { rating, numReviews } = product
  // A rating of 0 counts as none. The empty box takes 14 + 3 = 17, close to the 20 of a rated row,
  // so the picture below hardly shifts.
  if (!rating || !isInStock(product)) return <View style={unrated} />
  return (
    <View style={[rated, style]}>
      <RatingStars rating={rating} size={13} />
      {numReviews != null && (
        <Text style={{ fontSize: BrandManager.font.size.xs, paddingLeft: 5 }}>{numReviews}</Text>
      )}
    </View>
  )
}

/**
 * Writes headline, price and instalment under each other. A headline that repeats the price is
 * left out, but its Text stays with a minimum height of 16, so the price doesn't move up. The tile
 * limits the width to imageSize + 20, which is the picture plus TilePicture's padding of 10 on
 * both sides: 120 for a picture of 100.
 */
function Prices({ priceHeadline, price, installment, style }: ProductCellRecord & { style: ViewStyle }) {
  const { size } = BrandManager.font
  const { type, title } = priceHeadline ?? {}
  // A former price is struck through, and its larger size and margin override the ones before it.
  const isFormer = type === 'PRICE_FROM'
  return (
    <View style={[prices, style]}>
      <Text
        style={[
          { fontSize: size.xs, marginTop: 3, minHeight: 16 },
          isFormer && [struckThrough, { fontSize: size.sm, marginTop: 6 }],
        ]}
      >
        {title !== price && title}
      </Text>
      <Text style={[priceText, { fontSize: size.sm }]}>{price}</Text>
      <Text style={[priceText, installmentText, { fontSize: size.xxs }]}>{installment}</Text>
    </View>
  )
}

/**
 * As wide as the picture, so the notice wraps, to three lines at most.
 */
function SoldOutBox({ style }: { style: ViewStyle }) {
  return (
    <View style={[soldOut, { backgroundColor: BrandManager.colors.lighterGray }, style]}>
      <Text numberOfLines={3} style={[soldOutText, { fontSize: BrandManager.font.size.sm }]}>
        Ops! vendemos todo o estoque.
      </Text>
    </View>
  )
}

const card: ViewStyle = {
  alignItems: 'center',
  margin: 0.5,
  borderRightWidth: 1,
  borderColor: 'rgb(230,235,236)',
  backgroundColor: 'white',
}
/**
 * Sets brand line and name to the left, while the card centres its other parts.
 */
const head: ViewStyle = { alignItems: 'flex-start', paddingTop: 10 }
/** Room for two lines, so that the pictures of neighbours stand level. */
const nameText: TextStyle = { lineHeight: 16, minHeight: 32 }
const rated: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'center',
  height: 20,
  paddingTop: 5,
}
const unrated: ViewStyle = { height: 14, marginTop: 3 }
const prices: ViewStyle = { alignItems: 'center' }
const priceText: TextStyle = { fontWeight: '500', marginTop: 3 }
/**
 * Keeps its minimum height when there is no instalment, so the card doesn't shrink.
 */
const installmentText: TextStyle = { minHeight: 12, marginBottom: 10, textAlign: 'center' }
const soldOut: ViewStyle = { alignItems: 'center', margin: 5 }
const soldOutText: TextStyle = { color: 'black', margin: 5, textAlign: 'center' }
