/*
 * Draws either a plain picture or a composed discount banner in a box with the picture's
 * proportions, and a play sign on top where there is a video. The address and the proportions come
 * from usePublishedPicture, and the plain picture reports through onLoad when it has loaded.
 */
import { Image, StyleSheet, View, type ImageStyle, type ViewStyle } from 'react-native'
import { type PublishedItem } from '../../../content_engine'
import { screenWidth } from '../../../platform/screenSize'
import { labelOf } from '../pictures/labelOf'
import { usePublishedPicture } from '../pictures/usePublishedPicture'
import type { DiscountContent } from './BannerItem'
import { DiscountBanner } from './DiscountBanner'

/** Fills a banner's box, which waits unseen until it knows the proportions of its picture. */
export function BannerContent({ picture, discount, hasVideo, onLoad }: BannerContentProps) {
  const { address, ratio } = usePublishedPicture(picture)
  // The discount needs its image, title and discount text together. If one is empty, the plain
  // picture is drawn.
  const isComposed = discount?.image && discount.title && discount.discount
  // Until the ratio is known the box holds a provisional height, 100 on a screen 373 wide, and is
  // fully transparent.
  return (
    <View style={ratio ? { aspectRatio: ratio } : { height: screenWidth() / 3.73, opacity: 0 }}>
      {isComposed ? (
        <DiscountBanner content={discount} />
      ) : (
        <Image
          source={{ uri: address }}
          accessibilityLabel={labelOf(picture)}
          onLoad={onLoad}
          style={StyleSheet.absoluteFill}
        />
      )}
      {hasVideo && (
        <View style={overPicture}>
          <Image source={assets.icoPlayOrange} style={playSign} />
        </View>
      )}
    </View>
  )
}
type BannerContentProps = {
  picture: PublishedItem
  discount?: DiscountContent | null
  hasVideo: boolean
  onLoad: () => void
}

/**
 * The plain picture is placed absolutely and takes no room in the layout, so this view can fill
 * the box and centre the sign over it.
 */
const overPicture: ViewStyle = { flex: 1, alignItems: 'center', justifyContent: 'center' }
const playSign: ImageStyle = { width: 45, height: 45 }
