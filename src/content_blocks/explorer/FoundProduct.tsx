/*
 * Draws one found product as a white card in a cell half a row wide, with a heart over its corner
 * when the host passes one. The heart lies beside the touchable picture, not within it, so that
 * pressing it doesn't count as opening the product.
 */
import { View, type ViewStyle } from 'react-native'
import type { ProductCellRecord } from '../../core/api'
import { BrandManager } from '../../core/brand'
import { Touchable } from '../../design_kit'
import { Heart, type HeartProps } from '../parts/Heart'
import { ProductThumbnail } from '../parts/ProductThumbnail'

/** A product that was found, as a picture with a heart. */
export function FoundProduct({ product, heart, onPress }: FoundProductProps) {
  return (
    <View style={half}>
      <Touchable accessibilityLabel={product.name} onPress={onPress} style={card}>
        <ProductThumbnail product={product} brand={BrandManager.brand} customStyle={whole} />
      </Touchable>
      {heart && (
        <View style={corner}>
          <Heart size={25} product={product} {...heart} />
        </View>
      )}
    </View>
  )
}
type FoundProductProps = { product: ProductCellRecord; heart?: HeartProps; onPress: () => void }

/**
 * The gaps are padding because that counts within the 50%. As margins they would widen the cell,
 * and two would no longer fit in a row.
 */
const half: ViewStyle = { width: '50%', paddingHorizontal: 5, paddingBottom: 10 }
const card: ViewStyle = {
  alignItems: 'center',
  borderRadius: 10,
  overflow: 'hidden',
  backgroundColor: 'white',
}
const whole = {
  productImageBox: { width: '100%', height: 160 },
  image: { width: '100%', height: '100%' },
} as const
/** The heart itself lies 20 from the edges of the card. */
const corner: ViewStyle = { position: 'absolute', top: 10, right: 15 }
