/*
 * Draws one offer as a card, with its picture on the left, its name, prices, end date and
 * activation on the right, and any limit message below. The picture and the name both open the
 * offer's page, by the link for one of many. The prices and the activation cell stand outside
 * those two touch targets, so a press on them doesn't go to `openOffer`.
 */
import { Image, StyleSheet, View, type TextStyle, type ViewStyle } from 'react-native'
import { BrandContainer, DiscountBadge, linesOfName, Text } from '../../../brand_views'
import { BrandManager } from '../../../core/brand'
import { useOpener } from '../../../core/links'
import { Touchable } from '../../../design_kit'
import { OfferCellOLD } from '../activation/OfferCellOLD'
import type { KelmOfferRecord } from '../KelmOfferRecord'
import { oneOfManyLink } from '../offerLinks'
import { OfferPrices } from './OfferPrices'

/** An offer among others of its kind. */
export function KelmOfferCard(offer: KelmOfferRecord) {
  // The props are the offer itself, not an `offer` prop, so the same object goes on whole to
  // OfferPrices and OfferCellOLD.
  const { code, description, image, totalDiscount, endDate, limitMessage } = offer
  const { size } = BrandManager.font
  const open = useOpener()
  // This count sets both where the name is cut and the least height of the card, 186 for more than
  // one line and 170 for one, so the two stay in step.
  const lines = linesOfName()
  const openOffer = () => open({ deeplink: oneOfManyLink(code) })
  return (
    // High enough for a card with a limit, so that all cards of a row are alike.
    <BrandContainer style={[card, { minHeight: lines > 1 ? 186 : 170 }]}>
      <View style={{ flexDirection: 'row' }}>
        <Touchable accessibilityLabel={description} onPress={openOffer} style={picture}>
          <Image source={{ uri: image }} resizeMode="contain" style={StyleSheet.absoluteFill} />
          <View style={[StyleSheet.absoluteFill, veil]} />
          <DiscountBadge text={totalDiscount} />
        </Touchable>
        <View style={terms}>
          <Text numberOfLines={lines} onPress={openOffer} style={black}>
            {description}
          </Text>
          <OfferPrices
            offer={offer}
            now={{ fontSize: size.sm }}
            before={{ fontSize: size.xxs }}
            discount={{ fontSize: size.xs, color: '#e60014' }}
          />
          <Text numberOfLines={1} style={[black, { fontSize: size.xs, marginVertical: 6 }]}>
            {endDate}
          </Text>
          <OfferCellOLD offer={offer} screen="kelm" />
        </View>
      </View>
      {!!limitMessage && (
        <Text numberOfLines={1} style={[black, { fontSize: size.xs, marginTop: 10 }]}>
          {limitMessage}
        </Text>
      )}
    </BrandContainer>
  )
}

const card: ViewStyle = { marginHorizontal: 5, padding: 12 }
const picture: ViewStyle = { width: 110, height: 110, marginRight: 12 }
/**
 * Darkens white to about 245 of 255. It lies over the picture but under the badge, which keeps its
 * colour.
 */
const veil: ViewStyle = { backgroundColor: 'rgba(0, 0, 0, 0.04)' }
const terms: ViewStyle = { flex: 1, justifyContent: 'center' }
const black: TextStyle = { color: 'black' }
