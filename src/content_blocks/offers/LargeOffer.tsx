/*
 * Draws one product as a large picture with its texts laid over the lower part. The layers depend
 * on their order: the shade comes after the picture and darkens it, and the badge and texts come
 * after the shade and stay bright. The press is left to the caller, while the countdown's end is
 * watched here.
 */
import { View, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../brand_views'
import type { ProductCellRecord } from '../../core/api'
import { BrandManager } from '../../core/brand'
import { readDate } from '../../core/formats'
import { useNow } from '../../core/timing'
import { Touchable } from '../../design_kit'
import { BadgePicture } from '../parts/BadgePicture'
import { DiscountFlag } from '../parts/DiscountFlag'
import { ProductPicture } from '../parts/ProductPicture'
import { RatingStars } from '../parts/RatingStars'
import { Countdown } from '../text/Countdown'
import { OfferShade } from './OfferShade'

/** A product in large, with its price and the time that the offer still lasts. */
export function LargeOffer({ product, finalDate, onPress }: LargeOfferProps) {
  const { image, badgeImage, discountBadgeText, rating, name, price } = product
  // Passing finalDate to useNow gets the component redrawn when that moment comes. The comparison
  // is strict: with an end four seconds away, the countdown shows 00:00:03 after one second and is
  // gone after four. A date that reads as NaN also compares as false and shows no countdown.
  const isOpen = useNow([finalDate]) < readDate(finalDate ?? '').valueOf()
  const { colors, font } = BrandManager
  return (
    <Touchable onPress={onPress}>
      <View style={pictureArea}>
        <ProductPicture image={image} style={{ width: 200, height: 200 }} />
      </View>
      <OfferShade />
      <BadgePicture badgeImage={badgeImage} size={40} style={{ top: 10, left: 10 }} />
      <View style={texts}>
        <View style={tags}>
          <DiscountFlag discountBadgeText={discountBadgeText} />
          <RatingStars rating={rating} size={10} />
        </View>
        <Text numberOfLines={2} style={[white, { fontSize: font.size.md }]}>
          {name}
        </Text>
        {price && (
          <>
            <Text style={[white, { fontSize: font.size.sm }]}>a partir de:</Text>
            <Text style={[outline, { fontSize: font.size.xxl, fontWeight: 'bold', color: colors.primary }]}>
              {price}
            </Text>
          </>
        )}
        {isOpen && (
          <View style={[time, { backgroundColor: colors.primary }]}>
            <Countdown
              finalDate={finalDate}
              hideTimeStamps
              titleStyle={{ color: 'white' }}
              timerPrefixStyle={{ color: 'white' }}
            />
          </View>
        )}
      </View>
    </Touchable>
  )
}
type LargeOfferProps = { product: ProductCellRecord; finalDate?: string; onPress: () => void }

const pictureArea: ViewStyle = { alignItems: 'center', paddingTop: 12 }
/**
 * Aligning to the start lets the coloured panel around the countdown shrink to its content instead
 * of spanning the card.
 */
const texts: ViewStyle = { alignItems: 'flex-start', padding: 12, gap: 4 }
const tags: ViewStyle = { flexDirection: 'row', alignItems: 'center', gap: 8 }
/** The outline keeps white legible where the shade is still thin. */
const outline: TextStyle = { textShadowColor: 'rgba(0,0,0,0.8)', textShadowRadius: 4 }
/**
 * Takes over the outline, so white texts get the dark edge too. The price uses the outline alone,
 * because its colour is the brand's primary one.
 */
const white: TextStyle = { ...outline, color: 'white' }
const time: ViewStyle = { maxWidth: 155, paddingVertical: 4, paddingHorizontal: 8, borderRadius: 4 }
