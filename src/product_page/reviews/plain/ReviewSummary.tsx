import type { TextStyle, ViewStyle } from 'react-native'
import { Text, Title, View } from '../../../design_kit'
import type { ReviewStatistics } from '../../store/entities/reviewRecord'
import { ReviewButton } from '../ReviewButton'
import { Stars } from '../Stars'
import { recommendedShare } from '../reviewNumbers'

/** The number of reviews, the average rating, and the share of customers who recommend the product. */
export function ReviewSummary({ productId, stats }: { productId: string; stats: ReviewStatistics }) {
  const { AverageOverallRating: average, TotalReviewCount: count } = stats
  const share = recommendedShare(stats)
  return (
    <View style={{ gap: 10 }}>
      <View inline style={heading}>
        <View style={{ flexShrink: 1, gap: 5 }}>
          <Title size="sm" spacing={null}>
            {count === undefined ? 'Avaliações' : `${count} Avaliações`}
          </Title>
          {average !== undefined && average !== null && (
            <View inline style={marks}>
              <Stars average={average} />
              <Text size="xs">{average.toFixed(1)} de 5 estrelas</Text>
            </View>
          )}
        </View>
        <ReviewButton productId={productId} />
      </View>
      {share > 0 && (
        <View inline style={opinion}>
          <Text size="xs" strong style={badge}>
            {share}%
          </Text>
          <Text size="xs" style={{ flexShrink: 1 }}>
            dos clientes recomendam este produto
          </Text>
        </View>
      )}
    </View>
  )
}

const heading: ViewStyle = { justifyContent: 'space-between', alignItems: 'center', gap: 10 }
const marks: ViewStyle = { alignItems: 'center', flexWrap: 'wrap', gap: 8 }
const opinion: ViewStyle = { alignItems: 'center', gap: 8 }
const badge: TextStyle = {
  flexShrink: 0,
  paddingVertical: 3,
  paddingHorizontal: 8,
  borderRadius: 4,
  overflow: 'hidden',
  color: '#333',
  backgroundColor: '#f2c831',
}
