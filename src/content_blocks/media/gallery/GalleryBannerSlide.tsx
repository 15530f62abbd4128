import { screenWidth } from '../../../content_engine'
import { Touchable } from '../../../design_kit'
import { LoadingPicture } from '../../parts/LoadingPicture'
import type { PictureContent } from './GallerySlide'

/** A picture that fills its slide and leads to a page. */
export function GalleryBannerSlide({ content, galleryHeight, backgroundColor = 'white', onPress }: Props) {
  if (!content.image) return null
  return (
    <Touchable
      accessibilityLabel={content.label}
      onPress={() => onPress(content)}
      style={{ backgroundColor }}
    >
      <LoadingPicture image={content.image} width={screenWidth()} height={galleryHeight} />
    </Touchable>
  )
}
type Props = {
  content: PictureContent
  galleryHeight: number
  backgroundColor?: string
  onPress: (content: PictureContent) => void
}
