/*
 * Lays out one product as a flat row: the picture with the discount on its corner, then a column
 * of stars, name, prices and, where the product has a final date, a countdown. Three named brand
 * slots in the column receive the whole product. ProductCell uses this layout for both ovra and
 * vrun, so a change here shows in two brands.
 */
import { View, type ImageStyle, type ViewStyle } from 'react-native'
import { BrandManager } from '../../../core/brand'
import { screenWidth } from '../../../platform/screenSize'
import { BrandSlot } from '../../parts/BrandSlot'
import { DiscountFlag } from '../../parts/DiscountFlag'
import { ProductPicture } from '../../parts/ProductPicture'
import { RatingStars } from '../../parts/RatingStars'
import { Countdown } from '../../text/Countdown'
import { FormerPrice, RowPrice } from './prices'
import { ProductName } from './ProductName'
import type { RowProps } from './RowProps'

/** Ends with the time that the offer still lasts. */
export function TimedRow({ product, index, numberOfLines }: RowProps) {
  const { name, image, discountBadgeText, rating, price, priceFrom, finalDate } = product
  // Only the row at index 0 drops the space above it. Without an index the comparison fails, and
  // the row gets the 12 as well.
  return (
    <View style={[row, { marginTop: index === 0 ? 0 : 12 }]}>
      <View style={pictureBox}>
        <ProductPicture image={image} style={picture} />
        <View style={veil} />
        <DiscountFlag discountBadgeText={discountBadgeText} style={corner} />
      </View>
      <View style={column}>
        <BrandSlot name="FirstLine" product={product} />
        <RatingStars rating={rating} size={10} />
        <ProductName name={name} numberOfLines={numberOfLines} />
        <View style={line}>
          <BrandSlot name="BeforePrice" product={product} />
          <RowPrice price={price} />
          <FormerPrice priceFrom={priceFrom} />
        </View>
        <BrandSlot name="LastLine" product={product} style={{ marginTop: 3 }} />
        {finalDate && (
          <View style={countdown}>
            <Countdown
              finalDate={finalDate}
              titleStyle={[{ textAlign: 'left' }, sizeOfTime()]}
              timerPrefixStyle={sizeOfTime()}
            />
          </View>
        )}
      </View>
    </View>
  )
}

/** On a narrow phone the time still stays on its line. */
const sizeOfTime = () => (screenWidth() < 350 ? { fontSize: BrandManager.font.size.xs } : undefined)

const row: ViewStyle = { flexDirection: 'row', alignItems: 'center', paddingVertical: 8, paddingRight: 10 }
/**
 * The veil and the discount flag are placed absolutely against this box, not against the row.
 */
const pictureBox: ViewStyle = { width: 80, height: 80, alignItems: 'center', justifyContent: 'center' }
/**
 * Picture and margin make 70 of the box's 80. Centred, that leaves 5 above the picture and 15
 * below it.
 */
const picture: ImageStyle = { width: 60, height: 60, marginBottom: 10 }
/**
 * Lies over the picture because it is drawn after it, and turns pure white into a light grey of
 * about 245 out of 255. The discount flag follows the veil and so keeps its full colour.
 */
const veil: ViewStyle = { position: 'absolute', inset: 0, backgroundColor: 'black', opacity: 0.04 }
const corner: ViewStyle = { position: 'absolute', top: 0, right: 0 }
const column: ViewStyle = { flex: 1, paddingLeft: 12 }
/**
 * Wrapping lets the former price drop below a long price on a narrow screen.
 */
const line: ViewStyle = { flexDirection: 'row', alignItems: 'center', flexWrap: 'wrap' }
const countdown: ViewStyle = { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-end', marginTop: 3 }
