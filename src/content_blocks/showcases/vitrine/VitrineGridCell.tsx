/*
 * Fills a HeartCell for one place of a ranked shelf: the place goes in as its badge, the brand's
 * slot, the condition stamp and the price as its children. It holds no state; the heart and the
 * press handler are passed on as they come. The featured flag picks the larger sizes throughout.
 */
import { View, type ViewStyle } from 'react-native'
import type { ProductCellRecord } from '../../../core/api'
import { BrandManager } from '../../../core/brand'
import { Text } from '../../../design_kit'
import { BrandSlot } from '../../parts/BrandSlot'
import { ProductConditionStamp } from '../../parts/ProductConditionStamp'
import type { HeartProps } from '../../parts/Heart'
import { HeartCell } from '../HeartCell'

/** A product of a ranked shelf, with its place. */
export function VitrineGridCell({ product, featured, position, heart, onPress }: VitrineGridCellProps) {
  // The badge is a square of 42 for the featured product and of 30 for the others, set beside the
  // shared style because it depends on the props.
  const side = featured ? 42 : 30
  const rank = (
    <View style={[badge, { width: side, height: side, borderColor: BrandManager.colors.lightGray }]}>
      <Text strong size={featured ? 'xxl' : 'lg'}>
        {position}
      </Text>
    </View>
  )
  return (
    <HeartCell product={product} featured={featured} badge={rank} heart={heart} onPress={onPress}>
      <BrandSlot name="SuggestStamp" product={product} style={{ alignSelf: 'flex-start', width: 85 }} />
      <ProductConditionStamp product={product} screen="hotsite" />
      <Text strong size={featured ? 'lg' : 'sm'} style={{ lineHeight: featured ? 26 : 22, color: 'black' }}>
        {product.price}
      </Text>
    </HeartCell>
  )
}
type VitrineGridCellProps = {
  product: ProductCellRecord
  featured: boolean
  /**
   * Drawn as it is, so the caller has to count from one.
   */
  position: number
  /**
   * Left out where the customer can't mark favourites, as ZembaVitrineGrid does without a renewed
   * session.
   */
  heart?: HeartProps
  onPress: () => void
}

/**
 * Absolute, so the badge lies in the top left corner without pushing other content aside.
 */
const badge: ViewStyle = {
  position: 'absolute',
  top: 0,
  left: 0,
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: 3,
  borderWidth: 1,
}
