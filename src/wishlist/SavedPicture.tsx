import { Image, View, type ImageStyle, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../brand_views'
import { Svg } from '../design_kit'
import type { WishlistItem } from './WishlistItem'

/** A saved product's picture, under its promotion's badge and its discount. */
export function SavedPicture({ item: { image, badgeImage, favoriteDiscount } }: { item: WishlistItem }) {
  if (!image) return <View style={[square, { backgroundColor: '#EEE' }]} />
  return (
    <View style={square}>
      <Image source={{ uri: image }} resizeMode="contain" resizeMethod="resize" style={picture} />
      {badgeImage && <Image source={{ uri: badgeImage }} resizeMode="contain" style={badge} />}
      {Boolean(favoriteDiscount) && (
        <View style={discount}>
          <Svg image="icon-arrow-discount" fill="#fff" width={10} height={10} />
          <Text style={percentage}>{favoriteDiscount}%</Text>
        </View>
      )}
    </View>
  )
}

const square: ViewStyle = { width: 120, height: 120 }
const picture: ImageStyle = { width: 104, height: 104, margin: 8 }
const badge: ImageStyle = { position: 'absolute', top: 0, left: 0, width: 44, height: 44 }
const discount: ViewStyle = {
  position: 'absolute',
  top: 0,
  right: 0,
  width: 44,
  height: 18,
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'center',
  gap: 2,
  backgroundColor: '#00A826',
}
const percentage: TextStyle = { fontSize: 12, color: 'white' }
