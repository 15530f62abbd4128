/*
 * Draws a department's published texts as a card and measures it once laid out. A card higher than
 * the gallery is drawn again in the horizontal variant. Presses go through an opener of its own,
 * not through the slideshow's.
 */
import { useState } from 'react'
import { View, type LayoutChangeEvent } from 'react-native'
import { textsOf, type PublishedItem } from '../../../content_engine'
import { BrandManager } from '../../../core/brand'
import { orProduct, targetOf, useOpener } from '../../../core/links'
import { BannerCard } from '../../../design_kit'

/** A department's offer as a card. Where its published look is higher than the gallery, the picture stands beside the texts. */
export function GalleryDepartmentSlide({ component, galleryHeight }: GalleryDepartmentSlideProps) {
  // These two are kept apart from the other texts because the card may get a different value for
  // each.
  const { ivu, variant, ...texts } = textsOf(component, ...fields)
  const [isTooHigh, setTooHigh] = useState(false)
  const open = useOpener({ brand: BrandManager.brand })
  function compare({ nativeEvent }: LayoutChangeEvent) {
    // The flag isn't set back: the horizontal card may fit, and clearing the flag then would bring
    // back the high one and start over.
    if (nativeEvent.layout.height > galleryHeight) setTooHigh(true)
  }
  return (
    <View onLayout={compare}>
      <BannerCard
        {...texts}
        variant={isTooHigh ? 'horizontal' : variant}
        ivu={ivu === 'Sem selo' ? undefined : ivu}
        onPress={() => open(orProduct(targetOf(component, ['url'])))}
      />
    </View>
  )
}
type GalleryDepartmentSlideProps = { component: PublishedItem; galleryHeight: number }

const fields = [
  ...(['ivu', 'variant', 'image', 'imageLabel', 'mainTitle'] as const),
  ...(['topInfo', 'highlightedInfo', 'bottomInfo', 'buyButton'] as const),
]
