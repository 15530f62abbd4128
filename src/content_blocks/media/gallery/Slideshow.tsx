import { useRef, useState } from 'react'
import { View } from 'react-native'
import { SnapCarousel, type BlockConfigs, type SnapHandle } from '../../../content_engine'
import { BrandManager, type BrandKey } from '../../../core/brand'
import { soldBy, useOpener } from '../../../core/links'
import { screenWidth } from '../../../platform/screenSize'
import type { GallerySlide, PictureContent, PressedRecord } from './GallerySlide'
import { SlideMarks } from './SlideMarks'
import { drawSlide } from './drawSlide'

/** Slides as wide as the screen, with a mark for each at the foot. */
export function Slideshow({ slides, configs, sellerId, onPress, galleryHeight }: SlideshowProps) {
  const width = screenWidth()
  const height = galleryHeight ?? width / shapes[BrandManager.brand]
  const carousel = useRef<SnapHandle>(null)
  const [progress, setProgress] = useState(0)
  const openTarget = useOpener(configs)
  /** Opens the product or the link of a slide, with the offers of the page's seller if it has one. */
  function open({ prodId, productId, link, extraParams }: PressedRecord) {
    const product = prodId || productId
    const target = product ? { product, brand: configs?.brand } : link ? { link } : undefined
    openTarget(soldBy(sellerId, target), extraParams)
  }
  // A page reads the campaign from the item itself.
  const openPicture =
    onPress && ((content: PictureContent) => onPress({ ...content, ...content.extraParams }))
  return (
    <View style={{ width, height, alignItems: 'center', backgroundColor: 'white' }}>
      <SnapCarousel
        ref={carousel}
        items={slides}
        itemWidth={width}
        isEven
        onSnapToItem={setProgress}
        renderItem={(slide) => drawSlide(slide, { height, open, openPicture: openPicture ?? open })}
      />
      <SlideMarks
        count={slides.length}
        current={progress}
        onPress={(index) => carousel.current?.snapToItem(index)}
      />
    </View>
  )
}
export type SlideshowProps = {
  slides: GallerySlide[]
  configs?: BlockConfigs
  /** The seller whose offers a press shows. */
  sellerId?: string
  /** Opens picture slides in place of the gallery. */
  onPress?: (content: PictureContent) => void
  galleryHeight?: number
}
/** How many times as wide as high the slides are. */
const shapes: Record<BrandKey, number> = { ovra: 1.4, teka: 1.4, pilo: 1, vrun: 1.4 }
