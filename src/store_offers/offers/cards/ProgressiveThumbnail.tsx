/*
 * Lays two pictures over each other, each with its own loaded state, so neither waits for the
 * other to fade in.
 */
import { useState } from 'react'
import { Image, StyleSheet, View, type ImageProps, type StyleProp, type ViewStyle } from 'react-native'
import { FadeIn } from '../../../brand_views'

/** A small blurred picture that fades in, and the whole one that fades in over it. */
export function ProgressiveThumbnail({
  thumbnailSource,
  source,
  style,
  ...image
}: ProgressiveThumbnailProps) {
  // Later children are drawn on top, so the sharp picture must come second.
  return (
    <View style={style}>
      <FadingImage {...image} source={thumbnailSource} blurRadius={1} />
      <FadingImage {...image} source={source} />
    </View>
  )
}
type ProgressiveThumbnailProps = Omit<ImageProps, 'style' | 'source'> & {
  thumbnailSource: ImageProps['source']
  source: ImageProps['source']
  style?: StyleProp<ViewStyle>
}

function FadingImage(image: ImageProps) {
  // Nothing sets this back to false: to fade in another source, a caller needs a new key, as
  // OfferProductRow gives.
  const [isLoaded, setLoaded] = useState(false)
  return (
    <FadeIn visible={isLoaded} style={StyleSheet.absoluteFill}>
      <Image {...image} onLoad={() => setLoaded(true)} style={StyleSheet.absoluteFill} />
    </FadeIn>
  )
}
