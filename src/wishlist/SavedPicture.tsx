import { Image, View, type ImageStyle, type ViewStyle } from 'react-native'
import { DiscountBadge } from '../brand_views'
import type { WishlistItem } from './WishlistItem'

/** A saved product's picture with its promotion badge and its discount. */
export function SavedPicture({ item: { image, badgeImage, favoriteDiscount } }: { item: WishlistItem }) {
  if (!image) return <View style={[square, { backgroundColor: '#EEE' }]} />
  return (
    <View style={square}>
      <Image source={{ uri: image }} resizeMode="contain" resizeMethod="resize" style={picture} />
      {badgeImage && <Image source={{ uri: badgeImage }} resizeMode="contain" style={badge} />}
      {Boolean(favoriteDiscount) && <DiscountBadge text={`${favoriteDiscount}%`} />}
    </View>
  )
}

const square: ViewStyle = { width: 120, height: 120 }
const picture: ImageStyle = { width: 104, height: 104, margin: 8 }
const badge: ImageStyle = { position: 'absolute', top: 0, left: 0, width: 44, height: 44 }
