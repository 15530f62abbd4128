/*
 * Stacks an offer's picture, the rating if asked for and the caller's children in a centred column
 * 120 wide, and lays the badge over its top left corner.
 */
import type { ReactNode } from 'react'
import { View, type ImageStyle, type ViewStyle } from 'react-native'
import { RatingStars } from '../../../content_blocks'
import { Image } from '../../../design_kit'
import type { DealCell } from './DealItem'

/** An offer's picture with the badge of its promotion. */
export function DealPicture({ product, withRating, children }: DealPictureProps) {
  const { image, badgeImage, rating } = product
  // Without a picture an empty box of the same height, 90, holds its place, so the rating and the
  // children don't move up.
  return (
    <View style={box}>
      {image ? <Image src={image} width={90} height={90} /> : <View style={{ height: 90 }} />}
      {badgeImage && <Image src={badgeImage} width={30} height={30} style={badge} />}
      {withRating && <RatingStars rating={rating} size={12} />}
      {children}
    </View>
  )
}
type DealPictureProps = { product: DealCell; withRating?: boolean; children?: ReactNode }

const box: ViewStyle = { width: 120, alignItems: 'center', gap: 8 }
const badge: ImageStyle = { position: 'absolute', top: 0, left: 8 }
