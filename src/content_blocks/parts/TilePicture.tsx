import { View, type ViewStyle } from 'react-native'
import type { ProductCellRecord } from '../../core/api'
import { BadgePicture } from './BadgePicture'
import { DiscountFlag } from './DiscountFlag'
import { ProductPicture } from './ProductPicture'

/** The square picture of a product tile, with the promotion's badge and the discount over its upper corners. */
export function TilePicture({ product, size }: TilePictureProps) {
  const { image, badgeImage, discountBadgeText } = product
  return (
    <View style={frame}>
      <ProductPicture image={image} style={{ width: size, height: size }} />
      <BadgePicture badgeImage={badgeImage} style={{ top: 10 }} />
      <DiscountFlag discountBadgeText={discountBadgeText} style={flag} />
    </View>
  )
}
type TilePictureProps = {
  product: Pick<ProductCellRecord, 'image' | 'badgeImage' | 'discountBadgeText'>
  size: number
}

const frame: ViewStyle = { padding: 10 }
const flag: ViewStyle = { position: 'absolute', top: 10, right: 10 }
