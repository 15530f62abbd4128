/*
 * Draws the seal only for a subscriber price, and only if `assets` has a picture for it. The
 * caller's style overrides the default size, as PriceBlock does with 40 by 12.
 */
import { Image, type ImageStyle, type StyleProp } from 'react-native'
import type { ProductCellRecord } from '../../core/api'
import { isSubscriberPrice } from './productState'

/** The subscription's seal, after a price that only subscribers pay. */
export function PrimeSeal({ product, style }: PrimeSealProps) {
  if (!isSubscriberPrice(product) || !assets.seloPrimeCell) return null
  return (
    <Image source={assets.seloPrimeCell} resizeMode="contain" resizeMethod="resize" style={[seal, style]} />
  )
}
type PrimeSealProps = { product: Pick<ProductCellRecord, 'prime'>; style?: StyleProp<ImageStyle> }

const seal: ImageStyle = { width: 60, height: 20 }
