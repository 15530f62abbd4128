/*
 * Sets a product's stars beside the number of its ratings. RatingStars draws nothing for a missing
 * rating, so 0.1 is passed instead: in quarters, 0.1 × 4 = 0.4 rounds to 0, which leaves five grey
 * stars next to "sem avaliações".
 */
import { View, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../brand_views'
import type { ProductCellRecord } from '../../core/api'
import { BrandManager } from '../../core/brand'
import { RatingStars } from './RatingStars'

/** A product's stars, and how many customers rated it. */
export function RatingLine({ product: { rating, numReviews } }: RatingLineProps) {
  return (
    <View style={line}>
      <RatingStars rating={rating || 0.1} size={10} spacing={2} />
      <Text style={[count, { fontSize: BrandManager.font.size.xs }]}>
        {rating ? `${numReviews ?? ''} avaliações ` : 'sem avaliações '}
      </Text>
    </View>
  )
}
type RatingLineProps = { product: Pick<ProductCellRecord, 'rating' | 'numReviews'> }

const line: ViewStyle = { flexDirection: 'row', alignItems: 'center', marginTop: 1, marginBottom: 16 }
const count: TextStyle = { paddingLeft: 3, color: '#CCCCCC' }
