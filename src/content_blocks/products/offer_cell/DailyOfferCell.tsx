/*
 * Draws a product on offer as a wide row of fixed height: picture and column above, rating and
 * payment along the foot. The column stacks name, former price and price, whose heights are tuned
 * to one another so that the price hardly moves when the former price is missing. The same content
 * goes into a pressable or a plain view, depending on whether the caller passes onPress.
 */
import { memo } from 'react'
import { View, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../../brand_views'
import type { ProductCellRecord } from '../../../core/api'
import { BrandManager, type BrandKey } from '../../../core/brand'
import { ThemeProvider, Touchable } from '../../../design_kit'
import { screenWidth } from '../../../platform/screenSize'
import { BadgePicture } from '../../parts/BadgePicture'
import { BrandSlot } from '../../parts/BrandSlot'
import { struckThrough } from '../../parts/PriceBlock'
import { PrimeSeal } from '../../parts/PrimeSeal'
import { ProductPicture } from '../../parts/ProductPicture'
import { RatingAndPayment } from './RatingAndPayment'

/** A product on offer as a wide row, with what its best way of payment brings. */
export const DailyOfferCell = memo(function DailyOfferCell({ product, onPress }: DailyOfferCellProps) {
  // A missing or empty price ends here. This also narrows the type, so that Price below receives a
  // string it can slice.
  if (!product.price) return null
  // For vrun the later height of 160 overrides the 145 of the box; for the other brands the entry
  // is false, which a style array skips. The line of rating and payment hangs from the bottom edge
  // and so moves down with it.
  const cell = [box, isHigh[BrandManager.brand] && { height: 160 }]
  const content = (
    <>
      <View style={row}>
        <View style={picture}>
          <ProductPicture image={product.image} style={{ width: 90, height: 90 }} />
          <BadgePicture badgeImage={product.badgeImage} size={30} style={{ left: 10 }} />
        </View>
        <View style={column}>
          <BrandSlot name="FirstLine" product={product} style={{ top: -8, marginBottom: 5 }} />
          <Name {...product} />
          <FormerPrice {...product} />
          <Price {...product} price={product.price} />
        </View>
      </View>
      <RatingAndPayment product={product} />
    </>
  )
  return (
    <ThemeProvider theme={{ brand: BrandManager.brand }}>
      {onPress ? (
        <Touchable onPress={onPress} style={cell}>
          {content}
        </Touchable>
      ) : (
        <View style={cell}>{content}</View>
      )}
    </ThemeProvider>
  )
})
type DailyOfferCellProps = { product: ProductCellRecord; onPress?: () => void }

function Name({ name, priceFrom }: ProductCellRecord) {
  // With a former price the name gets two lines in 36 + 9 = 45 points, and FormerPrice takes 22 +
  // 8, which makes 75. Without one it gets three lines in 55, and FormerPrice takes 22, which
  // makes 77. Change these numbers only together.
  const room = priceFrom ? { height: 36, marginBottom: 9 } : { height: 55 }
  return (
    <View style={room}>
      <Text numberOfLines={priceFrom ? 2 : 3} style={{ fontSize: 13, color: BrandManager.colors.darkerGray }}>
        {name}
      </Text>
    </View>
  )
}

function FormerPrice({ priceFrom, discountBadgeText }: ProductCellRecord) {
  // Drawn even with nothing to show, because its height of 22 holds the price in place.
  return (
    <View style={[line, { height: 22 }, priceFrom ? { marginBottom: 8 } : undefined]}>
      {priceFrom && <Text style={[grey, struckThrough, { marginRight: 10 }]}>{priceFrom}</Text>}
      {discountBadgeText && (
        <View style={discount}>
          <Text style={[discountText, { fontSize: BrandManager.font.size.xs }]}>- {discountBadgeText}</Text>
        </View>
      )}
    </View>
  )
}

/**
 * The price is taken out of product here, so BeforePrice and PrimeSeal receive the other fields
 * without it.
 */
function Price({ price, ...product }: ProductCellRecord & { price: string }) {
  const amount = screenWidth() < 350 ? { fontSize: 18, marginRight: 10 } : { fontSize: 24, marginRight: 12 }
  // The price is split by position: 'R$ 1.999,00' gives 'R$' from the first two characters and
  // '1.999,00' from the fourth on, dropping the space between. A currency sign of another length
  // would be cut in the wrong place.
  return (
    <View style={[line, { height: 30 }]}>
      <BrandSlot name="BeforePrice" product={product} />
      <Text style={[grey, { fontWeight: 'bold', marginRight: 5 }]}>{price.slice(0, 2)}</Text>
      <Text style={[amount, { fontWeight: 'bold', color: '#111111' }]}>{price.slice(3)}</Text>
      <PrimeSeal product={product} />
    </View>
  )
}

/** Where the brand opens with a line of badges, the row is taller. */
const box: ViewStyle = { height: 145, paddingVertical: 8, marginTop: 10 }
const row: ViewStyle = { flexDirection: 'row', paddingRight: 10 }
/**
 * The picture of 90 is centred in 120, which leaves 15 points on either side.
 */
const picture: ViewStyle = { width: 120, height: 90, alignItems: 'center', justifyContent: 'center' }
const column: ViewStyle = { flex: 1, paddingLeft: 12 }
const line: ViewStyle = { flexDirection: 'row', alignItems: 'center' }
const grey: TextStyle = { fontSize: 13, color: '#666' }
const discount: ViewStyle = {
  width: 43,
  height: 20,
  borderRadius: 3,
  alignItems: 'center',
  justifyContent: 'center',
  backgroundColor: '#18A438',
}
const discountText: TextStyle = { fontWeight: 'bold', color: 'white' }
const isHigh: Record<BrandKey, boolean> = { ovra: false, teka: false, pilo: false, vrun: true }
