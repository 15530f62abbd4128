/*
 * Sums up a product's reviews: how many there are, the average in stars and the share of customers
 * who recommend it. Without a rating it draws a short notice instead.
 */
import { Pressable, View, type ViewStyle } from 'react-native'
import { ScalableText } from '../../brand_views'
import { RatingStars } from '../../content_blocks'
import type { ExploreProduct } from '../store/records'
import { LinkText } from './cells'

/** What other customers say, in short. */
export function ReviewCell({ product, onPress }: { product: ExploreProduct; onPress?: () => void }) {
  // These defaults replace undefined but not null.
  const { rating, ratingPercent = 0, numReviews = 0 } = product
  // A rating of 0 is handled like a missing one.
  if (!rating) {
    return (
      <View style={area}>
        <ScalableText style={{ fontSize: 16 }}>Avaliações</ScalableText>
        <View style={{ flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 8 }}>
          <RatingStars rating={0.1} />
          <ScalableText>Não existem avaliações ainda</ScalableText>
        </View>
      </View>
    )
  }
  // The count is compared as text, so both the number 1 and the string '1' give the singular.
  return (
    <View style={area}>
      <View style={{ flexDirection: 'row', alignItems: 'center' }}>
        <View style={{ width: '40%', gap: 4 }}>
          <ScalableText style={{ fontWeight: 'bold' }}>
            {String(numReviews) === '1' ? '1 avaliação' : `${numReviews} avaliações`}
          </ScalableText>
          <RatingStars rating={rating} />
          <ScalableText style={{ fontSize: 12 }}>{starsOf(rating)} de 5 estrelas</ScalableText>
        </View>
        <View style={recommended}>
          <ScalableText style={{ fontWeight: 'bold' }}>
            {Math.round(ratingPercent)}% dos usuários
          </ScalableText>
          <ScalableText>recomendam este produto</ScalableText>
        </View>
      </View>
      <Pressable
        accessibilityRole="button"
        onPress={onPress}
        style={{ alignSelf: 'flex-end', marginTop: 12 }}
      >
        <LinkText>VEJA TODAS AS AVALIAÇÕES</LinkText>
      </Pressable>
    </View>
  )
}

/**
 * Rounds to tenths first and then to a whole number, which can differ from rounding once: 4.46
 * becomes 4.5 and then 5, while 4.44 becomes 4.4 and then 4.
 */
const starsOf = (rating: number) => Math.round(Math.round(rating * 10) / 10)

const area: ViewStyle = { padding: 15, backgroundColor: 'white' }
const recommended: ViewStyle = { width: '60%', padding: 10, borderRadius: 3, backgroundColor: '#FFE98A' }
