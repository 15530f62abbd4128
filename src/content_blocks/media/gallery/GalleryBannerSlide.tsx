/*
 * Draws a picture over the full screen width at the gallery's height, and takes presses just when
 * its content has a link.
 */
import { screenWidth } from '../../../platform/screenSize'
import { LinkArea } from '../../parts/LinkArea'
import { LoadingPicture } from '../../parts/LoadingPicture'
import type { PictureContent } from './GallerySlide'

/** A picture that fills its slide and leads to a page. */
export function GalleryBannerSlide({ content, galleryHeight, backgroundColor = 'white', onPress }: Props) {
  // The slide then stays blank, but Slideshow still counts it among its marks.
  if (!content.image) return null
  return (
    <LinkArea
      accessibilityLabel={content.label}
      onPress={content.link ? () => onPress(content) : undefined}
      style={{ backgroundColor }}
    >
      <LoadingPicture image={content.image} width={screenWidth()} height={galleryHeight} />
    </LinkArea>
  )
}
type Props = {
  content: PictureContent
  galleryHeight: number
  backgroundColor?: string
  onPress: (content: PictureContent) => void
}
