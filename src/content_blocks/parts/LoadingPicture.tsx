/*
 * Centres a busy indicator in a box of fixed size and lays the picture over it, so nothing moves
 * when the picture arrives.
 */
import { useState } from 'react'
import { View } from 'react-native'
import { BrandManager } from '../../core/brand'
import { Loading } from '../../design_kit'
import { ProductPicture } from './ProductPicture'

/** A product's picture, with a busy indicator until it has come. */
export function LoadingPicture({ image, width, height }: LoadingPictureProps) {
  // Keeps the address rather than a flag, so a new `image` counts as loading at once, with no
  // reset. onLoadEnd also fires after a failure, which ends the indicator then too.
  const [settled, setSettled] = useState<string>()
  const isLoading = image && settled !== image
  return (
    <View style={{ width, height, justifyContent: 'center' }}>
      {isLoading && <Loading color={BrandManager.colors.primary} />}
      <ProductPicture
        image={image}
        onLoadEnd={() => setSettled(image ?? undefined)}
        style={{ position: 'absolute', width, height }}
      />
    </View>
  )
}
type LoadingPictureProps = { image?: string | null; width: number; height: number }
