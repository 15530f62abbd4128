/*
 * Draws one offer as a card: a header strip, the picture with its discount flag, and a column with
 * name, stamps, price, instalments and footer. The type steers it: a sold-out offer loses price,
 * instalments and touch and gets the veil, while the app-only type gets a stamp of its own.
 * WowOfferHeader and WowOfferFooter look up their words by the same type, and both are left out
 * when there is none.
 */
import { View, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../../brand_views'
import { BrandSlot, DiscountFlag, ProductConditionStamp, RatingStars } from '../../../content_blocks'
import { Touchable } from '../../../design_kit'
import type { DealCellProps } from './DealCellProps'
import { DealPicture } from './DealPicture'
import { DealPrice } from './DealPrice'
import { SoldOutVeil } from './SoldOutVeil'
import { WowOfferFooter } from './WowOfferFooter'
import { WowOfferHeader } from './WowOfferHeader'
import { appOnly, soldOut } from './wowOffer'

/** An offer of the day as the brand with its own page draws it. */
export function WowOfferCell({ product, featuredOfferType: type, style, onPress }: DealCellProps) {
  const { name, price, installment, rating, discount } = product
  const isSoldOut = type === soldOut
  // An offer without a price draws nothing unless it is sold out, since a sold-out one needs no
  // price to be shown.
  if (!price && !isSoldOut) return null
  // Built once and used by both branches below. The flag needs a rate above zero: "33" passes,
  // while a missing rate becomes NaN and fails the comparison. Instalments are left out for
  // 'Boleto' even where the product has them.
  const content = (
    <>
      {type && <WowOfferHeader featuredOfferType={type} product={product} />}
      <View style={isSoldOut ? [body, clipped] : body}>
        <DealPicture product={product}>
          {Number(discount?.rate) > 0 && (
            <View style={flag}>
              <DiscountFlag discountBadgeText={`${discount?.rate}%`} />
            </View>
          )}
        </DealPicture>
        <View style={facts}>
          <Text numberOfLines={2} style={title}>
            {name}
          </Text>
          <View style={line}>
            <RatingStars rating={rating} size={12} />
            <BrandSlot name="SuggestStamp" product={product} dailyOffer />
            <ProductConditionStamp product={product} screen="hotsite" />
          </View>
          {type === appOnly && (
            <View style={stamp}>
              <Text style={stampText}>Preço exclusivo APP</Text>
            </View>
          )}
          {!isSoldOut && (
            <View style={line}>
              <DealPrice product={product} />
            </View>
          )}
          {!isSoldOut && installment && type !== 'Boleto' && (
            <Text numberOfLines={3} style={small}>
              {installment}
            </Text>
          )}
          {type && <WowOfferFooter featuredOfferType={type} product={product} />}
        </View>
        {isSoldOut && <SoldOutVeil />}
      </View>
    </>
  )
  // A sold-out card has no Touchable around it, so onPress can't be reached from it.
  return (
    <View style={[card, style]}>
      {isSoldOut ? (
        content
      ) : (
        <Touchable onPress={onPress} style={filling}>
          {content}
        </Touchable>
      )}
    </View>
  )
}

const card: ViewStyle = { backgroundColor: 'white', borderRadius: 4, overflow: 'hidden' }
/**
 * Lets the touchable area grow with a card that its row makes taller than the content, such as by
 * a minimum height.
 */
const filling: ViewStyle = { flexGrow: 1 }
const body: ViewStyle = { flexGrow: 1, flexDirection: 'row', alignItems: 'center', paddingVertical: 12 }
/**
 * Cuts off the ends of SoldOutVeil's band, which is wider than the body and turned.
 */
const clipped: ViewStyle = { overflow: 'hidden' }
const flag: ViewStyle = { position: 'absolute', top: 0, right: 0 }
/**
 * Takes the width that the picture's column leaves, so long names wrap instead of pushing the
 * picture aside.
 */
const facts: ViewStyle = { flex: 1, paddingHorizontal: 12, gap: 6 }
const line: ViewStyle = { flexDirection: 'row', alignItems: 'center', flexWrap: 'wrap', columnGap: 8 }
const title: TextStyle = { fontSize: 14, lineHeight: 19, color: '#333' }
const small: TextStyle = { fontSize: 13, color: '#666' }
/**
 * alignSelf keeps the red ground as wide as its words; otherwise it would stretch across the
 * column.
 */
const stamp: ViewStyle = {
  alignSelf: 'flex-start',
  paddingHorizontal: 8,
  paddingVertical: 3,
  backgroundColor: '#ff3344',
  transform: [{ rotate: '1deg' }],
}
const stampText: TextStyle = { fontSize: 13, fontWeight: 'bold', color: 'white' }
