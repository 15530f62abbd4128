/*
 * Lays a square badge over its parent's corner, or nothing without an address. The caller's style
 * comes last and can shift it, as TilePicture does with `top: 10`.
 */
import { Image, type ImageStyle, type StyleProp } from 'react-native'

/** A promotion's badge over the upper left corner of a product. */
export function BadgePicture({ badgeImage, size = 44, style }: BadgePictureProps) {
  if (!badgeImage) return null
  return (
    <Image
      source={{ uri: badgeImage }}
      resizeMode="contain"
      resizeMethod="resize"
      style={[corner, { width: size, height: size }, style]}
    />
  )
}
type BadgePictureProps = { badgeImage?: string | null; size?: number; style?: StyleProp<ImageStyle> }

const corner: ImageStyle = { position: 'absolute', top: 0, left: 0 }
