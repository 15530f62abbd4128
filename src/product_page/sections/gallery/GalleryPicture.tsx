/*
 * Lays a spinner over a picture of fixed size, driven by the image's own start and end events.
 */
import { useState } from 'react'
import { StyleSheet, type ViewStyle } from 'react-native'
import { Image, Loading, View } from '../../../design_kit'

/** A picture of the product, under a spinner while it loads. */
export function GalleryPicture({ src, label }: { src?: string; label: string }) {
  // Starts as false, so the spinner appears only once the image reports that it has begun to load.
  const [isLoading, setLoading] = useState(false)
  return (
    <View style={box}>
      <Image
        src={src}
        imageLabel={label}
        width={200}
        height={200}
        onLoadStart={() => setLoading(true)}
        onLoadEnd={() => setLoading(false)}
      />
      {isLoading && (
        <View style={over}>
          <Loading />
        </View>
      )}
    </View>
  )
}

const box: ViewStyle = { width: 200, height: 200 }
/**
 * Covers the whole box, which centres the spinner over the picture.
 */
const over: ViewStyle = { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' }
