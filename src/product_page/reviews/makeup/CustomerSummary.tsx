import type { ViewStyle } from 'react-native'
import { Badge, Text, Title, View } from '../../../design_kit'
import { useConfiguration } from '../../store/pageHooks'
import { ReviewButton } from '../ReviewButton'
import type { SummaryProps } from '../ReviewsLook'
import { Stars } from '../Stars'
import { attributeCounts, recommendedShare } from '../reviewNumbers'
import { StarBars } from '../StarBars'

/** The ratings of a makeup product, and the attributes that customers selected. */
export function CustomerSummary({ productId, stats, breadcrumb }: SummaryProps) {
  const { makeup } = useConfiguration().squadAdditionalInfo
  const attributes = attributeCounts(stats, makeup, breadcrumb)
  const share = recommendedShare(stats)
  const count = stats.TotalReviewCount ?? 0
  return (
    <View style={{ gap: 15, paddingBottom: 15 }}>
      <Title size="sm" spacing={null}>
        resenhas dos clientes
      </Title>
      <ReviewButton productId={productId} value="escrever resenha" size="md" fullWidth />
      <View inline style={marks}>
        <Stars size="lg" showAverage average={stats.AverageOverallRating} />
        {share > 0 && (
          <Text size="xs">
            <Text strong color="dark">
              {share}%
            </Text>{' '}
            indicam este produto
          </Text>
        )}
      </View>
      <StarBars stats={stats} inWords />
      <Title size="sm" spacing={null}>
        características segundo os clientes
      </Title>
      <View inline style={{ flexWrap: 'wrap' }}>
        {/* Keyed by position, as two categories may have the same attribute. */}
        {attributes.map(({ name, count: ticks }, place) => (
          <View key={place} inline style={attribute}>
            <Text size="xs" style={{ flexShrink: 1 }}>
              {name}
            </Text>
            <Badge>{ticks}</Badge>
          </View>
        ))}
      </View>
      <Text strong color="dark">
        {`${count} ${count > 1 ? 'resenhas' : 'resenha'} sobre este produto`}
      </Text>
    </View>
  )
}

const marks: ViewStyle = { flexWrap: 'wrap', alignItems: 'center', gap: 10 }
const attribute: ViewStyle = {
  width: '50%',
  alignItems: 'center',
  gap: 8,
  paddingVertical: 4,
  paddingRight: 10,
}
