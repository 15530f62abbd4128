import { Image, View, type TextStyle, type ViewStyle } from 'react-native'
import { ScalableText } from '../../brand_views'
import { Touchable } from '../../design_kit'
import type { ExploreProduct } from '../store/records'
import { DiscountTag } from './DiscountTag'
import { HeartButton } from './HeartButton'

/** A product in the feed's grids. A placeholder fills up a row that has only one. */
export function ExploreProductCell({
  product,
  imageSize,
  onPress,
  onPressFavorite,
}: ExploreProductCellProps) {
  const { name, image, price, priceFrom, discountBadgeText, request_id, isFavorited } = product
  if (product.prodId === 'PLACE_HOLDER') return <View style={{ flex: 1, margin: 4 }} />
  return (
    <View style={tile}>
      <Touchable
        onPress={onPress}
        accessibilityLabel={name}
        style={{ alignItems: 'center', paddingBottom: 12 }}
      >
        <View style={{ width: imageSize + 20, maxWidth: '100%', height: 44, justifyContent: 'center' }}>
          {discountBadgeText ? (
            <DiscountTag text={discountBadgeText} style={{ alignSelf: 'flex-start' }} />
          ) : null}
        </View>
        <Image
          source={{ uri: image }}
          resizeMode="contain"
          style={{ width: imageSize, height: imageSize, margin: 10 }}
        />
        <ScalableText style={priceFrom ? former : undefined}> {priceFrom}</ScalableText>
        <ScalableText style={{ color: 'black', fontSize: 16 }}>
          {price}
          {request_id ? '˙' : ''}
        </ScalableText>
      </Touchable>
      <HeartButton name={name} isFavorited={isFavorited} onPress={onPressFavorite} style={corner} />
    </View>
  )
}
type ExploreProductCellProps = {
  product: ExploreProduct
  imageSize: number
  onPress: () => void
  onPressFavorite: () => void
}

const tile: ViewStyle = { flex: 1, margin: 4, backgroundColor: 'white' }
const corner: ViewStyle = { position: 'absolute', top: 0, right: 0 }
const former: TextStyle = { color: '#666', fontSize: 12, textDecorationLine: 'line-through' }
