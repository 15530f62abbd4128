import type { ViewStyle } from 'react-native'
import { BoxUI, Image, Svg, Text, useTheme, View } from '../../../design_kit'
import { formatDate } from '../../../core/formats'
import type { Review } from '../../store/entities/reviewRecord'
import { useConfiguration, useFeature } from '../../store/pageHooks'
import { VoteButtons } from '../../opinions/VoteButtons'
import { Stars } from '../Stars'
import { readableGreen } from '../../shared/readableGreen'
import { useReviewVote } from '../useReviewVote'
import { VerifiedSeal } from '../VerifiedSeal'

/** One review of a makeup product, with its photos and the attributes that the reviewer selected. */
export function MakeupReview({ productId, review }: { productId: string; review: Review }) {
  const { color, brand } = useTheme()
  const { characteristics } = useConfiguration().squadAdditionalInfo.makeup
  const votes = useReviewVote(productId, review)
  const hasVotes = useFeature('likeAndDislike')
  const { Photos = [], ContextDataValues = [], UserNickname, SubmissionTime = '' } = review
  const photos = Photos.flatMap(({ Sizes }) => Sizes?.thumbnail?.Url ?? [])
  const ticked = ContextDataValues.filter(({ Value }) => Value === 'true').flatMap(
    ({ Id }) => characteristics[Id] ?? [],
  )
  return (
    <BoxUI variant="bordered" style={box}>
      <Stars size="sm" spacing={null} average={review.Rating} />
      <Text strong color="dark">
        {review.Title}
      </Text>
      <Text size="xs">
        Por {UserNickname} em {formatDate(SubmissionTime)}
      </Text>
      <VerifiedSeal review={review} />
      <Text size="xs">{review.ReviewText}</Text>
      {photos.length > 0 && (
        <View inline style={row}>
          {photos.map((address) => (
            <Image key={address} src={address} width={60} height={60} />
          ))}
        </View>
      )}
      {ticked.length > 0 && (
        <View style={{ gap: 5 }}>
          <Text size="xs" strong>
            as caracteristicas segundo {UserNickname}:
          </Text>
          {ticked.map(({ key, name }) => (
            <View key={key} inline style={row}>
              <Svg image="icon-check" width={12} height={12} fill="#666" />
              <Text size="xs">{name}</Text>
            </View>
          ))}
        </View>
      )}
      <Recommendation isRecommended={review.IsRecommended} />
      {hasVotes && (
        <View style={[below, { borderColor: color.grey.light[brand] }]}>
          <VoteButtons votes={votes} />
        </View>
      )}
    </BoxUI>
  )
}

function Recommendation({ isRecommended }: { isRecommended?: boolean | null }) {
  const { color, brand } = useTheme()
  if (typeof isRecommended !== 'boolean') return null
  const ink = isRecommended ? readableGreen : color.error.medium[brand]
  return (
    <View inline style={row}>
      <Svg image={isRecommended ? 'icon-check' : 'icon-close'} width={12} height={12} fill={ink} />
      <Text size="xs" style={{ color: ink, flexShrink: 1 }}>
        {isRecommended ? 'indicaria este produto a um amigo' : 'não indicaria este produto a um amigo'}
      </Text>
    </View>
  )
}

const box: ViewStyle = { flexBasis: 'auto', gap: 8, marginBottom: 10 }
const below: ViewStyle = { paddingTop: 8, borderTopWidth: 1 }
const row: ViewStyle = { flexWrap: 'wrap', alignItems: 'center', gap: 8 }
