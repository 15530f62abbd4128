import { useState } from 'react'
import { ActivityIndicator, Image, View, type ImageStyle, type StyleProp } from 'react-native'
import { BrandManager } from '../../core/brand'

/** A product's picture, decoded at the size in which it shows. Without an address its place stays empty. */
export function ProductPicture({ image, style }: ProductPictureProps) {
  return (
    <Image
      source={image ? { uri: image } : undefined}
      resizeMode="contain"
      resizeMethod="resize"
      style={style}
    />
  )
}
type ProductPictureProps = { image?: string | null; style: StyleProp<ImageStyle> }

/** A product's picture with a busy indicator for as long as it takes to come. */
export function LoadingPicture({ image, width, height }: LoadingPictureProps) {
  const [settled, setSettled] = useState<string>()
  return (
    <View style={{ width, height, justifyContent: 'center' }}>
      {image && settled !== image && <ActivityIndicator color={BrandManager.colors.primary} />}
      {image && (
        <Image
          source={{ uri: image }}
          resizeMode="contain"
          resizeMethod="resize"
          onLoadEnd={() => setSettled(image)}
          style={{ position: 'absolute', width, height }}
        />
      )}
    </View>
  )
}
type LoadingPictureProps = { image?: string | null; width: number; height: number }
