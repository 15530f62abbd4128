import type { TextStyle, ViewStyle } from 'react-native'
import { Text, useTheme, View } from '../../../design_kit'
import type { Review } from '../../store/entities/reviewRecord'
import { useFeature } from '../../store/pageHooks'
import { VoteButtons } from '../../opinions/VoteButtons'
import { Stars } from '../Stars'
import { useReviewVote } from '../useReviewVote'
import { VerifiedSeal } from '../VerifiedSeal'

/** One review, with buttons to vote on whether it was helpful. */
export function PlainReview({ productId, review }: { productId: string; review: Review }) {
  const { color, brand } = useTheme()
  const votes = useReviewVote(productId, review)
  const hasVotes = useFeature('likeAndDislike')
  return (
    <View style={[box, { borderColor: color.grey.light[brand] }]}>
      <View inline style={heading}>
        <Text strong color="dark" style={title}>
          {review.Title}
        </Text>
        <Stars average={review.Rating} />
      </View>
      {review.ReviewText && <Text size="xs">{`"${review.ReviewText}"`}</Text>}
      <View inline style={line}>
        <Text size="xs">{review.UserNickname}</Text>
        <VerifiedSeal review={review} />
      </View>
      {review.IsSyndicated && (
        <Text size="xxs" style={[note, { backgroundColor: color.grey.lighter[brand] }]}>
          Avaliação feita pelo cliente no site{' '}
          <Text size="xxs" strong>
            {review.SyndicationSource?.Name}
          </Text>
        </Text>
      )}
      {hasVotes && (
        <View inline style={line}>
          <Text size="xs">Esta avaliação foi útil?</Text>
          <VoteButtons votes={votes} />
        </View>
      )}
    </View>
  )
}

const box: ViewStyle = { gap: 8, paddingVertical: 15, borderBottomWidth: 1 }
const heading: ViewStyle = { justifyContent: 'space-between', alignItems: 'flex-start', gap: 10 }
/** Lets long words wrap, too. */
const title: TextStyle = { flexShrink: 1, minWidth: 0 }
const line: ViewStyle = { flexWrap: 'wrap', alignItems: 'center', gap: 10 }
const note: ViewStyle = { padding: 8 }
