import { fieldsOf, listOf, mapOf, readNumber, readRecord, readText, readTexts } from '../../core/answers'
import type { Review, ReviewPhoto, ReviewsAnswer, ReviewStatistics } from '../store/entities/reviewRecord'

const photos = listOf<ReviewPhoto>({
  Id: readText,
  Sizes: fieldsOf<NonNullable<ReviewPhoto['Sizes']>>({ thumbnail: mapOf(readText) }),
})
const reviews = listOf<Review>(
  {
    Id: readText,
    Title: readText,
    Rating: readNumber,
    ReviewText: readText,
    UserNickname: readText,
    SubmissionTime: readText,
    SyndicationSource: mapOf(readText),
    BadgesOrder: readTexts,
    Photos: photos,
    TotalPositiveFeedbackCount: readNumber,
    TotalNegativeFeedbackCount: readNumber,
    ContextDataValues: listOf<{ Id: string; Value?: string }>({ Id: readText, Value: readText }, 'Id'),
  },
  'Id',
)

const ticks = { Value: readText, Count: readNumber }
const statistics = fieldsOf<ReviewStatistics>({
  AverageOverallRating: readNumber,
  TotalReviewCount: readNumber,
  RatingDistribution: listOf<{ RatingValue: number; Count: number }>({
    RatingValue: readNumber,
    Count: readNumber,
  }),
  RecommendedCount: readNumber,
  NotRecommendedCount: readNumber,
  ContextDataDistribution: listOf<NonNullable<ReviewStatistics['ContextDataDistribution']>[number]>(
    { Id: readText, Values: listOf<{ Value?: string; Count?: number }>(ticks) },
    'Id',
  ),
})
const readPage = fieldsOf<ReviewsAnswer>({
  Results: reviews,
  Offset: readNumber,
  Limit: readNumber,
  Includes: fieldsOf<NonNullable<ReviewsAnswer['Includes']>>({
    ProductsOrder: readTexts,
    Products: mapOf(fieldsOf<{ ReviewStatistics?: ReviewStatistics }>({ ReviewStatistics: statistics })),
  }),
})

/** Reads a page of reviews. Throws when the answer has no list of them. */
export function readReviews(body: unknown) {
  if (!Array.isArray(readRecord(body).Results)) throw new Error('sem lista de avaliações')
  return readPage(body)
}
