import { Image, ImageBackground, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../../brand_views'
import type { ProductCellRecord } from '../../../core/api'
import { BrandManager } from '../../../core/brand'
import { Touchable } from '../../../design_kit'
import { BadgePicture } from '../../parts/BadgePicture'
import { DiscountFlag } from '../../parts/DiscountFlag'
import { isInStock } from '../../parts/productState'
import { RatingStars } from '../../parts/RatingStars'

/** A product as an upright card; a play mark says that a video shows it. */
export function VideoProductCard(props: VideoProductCardProps) {
  const { imageSize, videoId, productImage, onPress, carouselContainerStyle, showCellBackground } = props
  const { image, badgeImage, discountBadgeText, name, price, rating } = props
  const { colors, font } = BrandManager
  const picture = productImage || image
  const available = isInStock(props)
  return (
    <Touchable onPress={onPress} style={[card, carouselContainerStyle]}>
      <View style={[frame, { width: imageSize, height: imageSize }]}>
        <ImageBackground
          source={picture ? { uri: picture } : undefined}
          resizeMode="contain"
          style={[pictureBox, { width: imageSize, height: imageSize }]}
        >
          {videoId ? <Image source={assets.icoPlayOrange} style={{ width: 45, height: 45 }} /> : null}
        </ImageBackground>
        <BadgePicture badgeImage={badgeImage} />
        <DiscountFlag discountBadgeText={discountBadgeText} style={flag} />
      </View>
      <View style={showCellBackground && [ground, { width: imageSize + 20 }]}>
        <View style={{ width: imageSize }}>
          <Text numberOfLines={2} style={[nameText, { fontSize: font.size.md }]}>
            {name}
          </Text>
          {available ? (
            <Text
              style={{
                fontWeight: 'bold',
                color: colors.primary,
                fontSize: font.size[imageSize < 100 ? 'md' : 'lg'],
              }}
            >
              {price}
            </Text>
          ) : (
            <Text style={[soldOut, { fontSize: imageSize < 120 ? font.size.xs : font.size.sm }]}>
              Ops! vendemos todo o estoque.
            </Text>
          )}
          <View style={{ height: 14, marginBottom: 10 }}>
            {available && Boolean(rating) && <RatingStars rating={rating} size={12} />}
          </View>
        </View>
      </View>
    </Touchable>
  )
}
type VideoProductCardProps = Partial<ProductCellRecord> & {
  /** The side of the square picture. */
  imageSize: number
  videoId?: string
  /** Shown in place of the product's own picture. */
  productImage?: string
  onPress: () => void
  carouselContainerStyle?: StyleProp<ViewStyle>
  showCellBackground?: boolean
}

const card: ViewStyle = { alignItems: 'center', backgroundColor: 'white' }
const frame: ViewStyle = { marginVertical: 10, marginHorizontal: 10 }
const pictureBox: ViewStyle = {
  borderRadius: 10,
  overflow: 'hidden',
  alignItems: 'center',
  justifyContent: 'center',
}
const flag: ViewStyle = { position: 'absolute', top: 0, right: 0 }
const ground: ViewStyle = { alignItems: 'center', paddingTop: 10, backgroundColor: '#E4E4E4' }
/** Room for two lines, so that the prices of neighbours stand level. */
const nameText: TextStyle = { minHeight: 40, lineHeight: 20, color: '#4A4A4A' }
const soldOut: TextStyle = {
  paddingVertical: 4,
  paddingHorizontal: 2,
  color: 'black',
  backgroundColor: '#F1F1F1',
}
