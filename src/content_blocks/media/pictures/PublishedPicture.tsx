import { Image, type ImageStyle, type StyleProp } from 'react-native'
import type { PublishedItem } from '../../../content_engine'
import { bannerRatio } from '../../../design_kit'
import { labelOf } from './labelOf'
import { usePublishedPicture } from './usePublishedPicture'

/** The picture of a published item at a width, as high as its proportions ask. */
export function PublishedPicture(props: PublishedPictureProps) {
  const { item, width, usual = bannerRatio, style, isAwaited, caption } = props
  const { address, ratio } = usePublishedPicture(item, usual)
  const label = labelOf(item)
  if (!address) return null
  return (
    <Image
      source={isAwaited ? undefined : { uri: address }}
      accessibilityLabel={label === caption ? undefined : label}
      resizeMode="contain"
      resizeMethod="scale"
      style={[{ width }, ratio ? { aspectRatio: ratio } : { height: 0 }, style]}
    />
  )
}
type PublishedPictureProps = {
  item: PublishedItem
  width: number | `${number}%`
  /** Width to height that pictures in its place usually have. */
  usual?: number
  style?: StyleProp<ImageStyle>
  /** Then only its place is there. */
  isAwaited?: boolean
  /** The text beside it. Where the picture says the same, only the text is read. */
  caption?: string
}
