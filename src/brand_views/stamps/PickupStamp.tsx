import { Image, type ImageStyle } from 'react-native'
import { BrandManager } from '../../core/brand'
import type { StampProps } from './StampProps'

/** Marks a product that can be picked up in a physical store. */
export function PickupStamp({ product, style }: StampProps) {
  if (product?.prime?.primeIncluded) return null
  if (!product?.pickupStoreExclusive && !product?.pickupStoreIncluded) return null
  const { lighterGray } = BrandManager.colors
  return (
    <Image
      source={assets.seloPNLH}
      style={[{ width: 163, height: 35, backgroundColor: lighterGray }, style as ImageStyle]}
    />
  )
}
