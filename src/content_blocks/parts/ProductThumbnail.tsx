/*
 * Stacks a product's picture, a discount flag on the right, a badge on the left and a faint dark
 * veil in one small box. The veil is drawn last and so tints flag and badge as well as the
 * picture.
 */
import { View, type ImageStyle, type StyleProp, type ViewStyle } from 'react-native'
import type { BrandKey } from '../../core/brand'
import { isURL } from '../../core/links'
import type { ProductCellRecord } from '../../core/api'
import { BadgePicture } from './BadgePicture'
import { DiscountFlag } from './DiscountFlag'
import { ProductPicture } from './ProductPicture'

/** A product as a small square: its picture with discount and badge in the corners. */
export function ProductThumbnail({ product, brand, style, customStyle = {} }: ProductThumbnailProps) {
  // The discount gets its percent sign here and then goes through discountOf: 15 shows as "15%", 3
  // as "baixou". A 0 is made a boolean first, since React Native can't draw a bare number outside
  // a Text.
  const { image, favoriteDiscount, badgeImage } = product
  return (
    <View style={[box, customStyle.productImageBox]}>
      <ProductPicture image={image} style={[picture, style, customStyle.image]} />
      {!!favoriteDiscount && <DiscountFlag discountBadgeText={`${favoriteDiscount}%`} style={corner} />}
      {isURL(badgeImage) && <BadgePicture badgeImage={badgeImage} size={35} />}
      {!(brand && isBare[brand]) && <View style={[veil, customStyle.overlay]} />}
    </View>
  )
}
type ProductThumbnailProps = {
  product: Pick<ProductCellRecord, 'image' | 'favoriteDiscount' | 'badgeImage'>
  /**
   * Only used to look up whether the veil is left out; without a brand it is drawn.
   */
  brand?: BrandKey
  /** Of the picture. */
  style?: StyleProp<ImageStyle>
  /**
   * Each of these is applied last in its part and so wins over the defaults and over `style`.
   */
  customStyle?: {
    productImageBox?: StyleProp<ViewStyle>
    image?: StyleProp<ImageStyle>
    overlay?: StyleProp<ViewStyle>
  }
}

const box: ViewStyle = { width: 80, height: 80, alignItems: 'center', justifyContent: 'center' }
const picture: ImageStyle = { width: 60, height: 60 }
const corner: ViewStyle = { position: 'absolute', top: 0, right: 0 }
/**
 * Takes no touches, so presses reach what lies beneath.
 */
const veil: ViewStyle = {
  position: 'absolute',
  inset: 0,
  backgroundColor: 'black',
  opacity: 0.04,
  pointerEvents: 'none',
}
/** Whether the brand shows products without the grey veil that sets them off from the white. */
const isBare: Record<BrandKey, boolean> = { ovra: false, teka: false, pilo: true, vrun: false }
