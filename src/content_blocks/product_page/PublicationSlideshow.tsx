/*
 * Draws a block's children in a snapping carousel whose slides are as wide as the place it is
 * given.
 */
import { useState } from 'react'
import { View } from 'react-native'
import { drawPublished, SnapCarousel, within } from '../../content_engine'
import { screenWidth } from '../../platform/screenSize'
import type { ProductPageBlock } from './onProductPage'

/** Blocks side by side, one in view at a time. */
export function PublicationSlideshow({ component, page }: ProductPageBlock) {
  // The screen's width serves until the first layout reports the real one, which is narrower
  // inside a padded parent.
  const [width, setWidth] = useState(screenWidth())
  return (
    <View style={{ minHeight: 275 }} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
      <SnapCarousel
        items={component.children ?? []}
        itemWidth={width}
        alignment="start"
        renderItem={(slide) => drawPublished(slide, within(page, 'product'))}
      />
    </View>
  )
}
