import { answer, byName, list, number, record, text } from '../requests/shapes'
import type { ReviewsAnswer } from '../store/entities/reviewRecord'

const review = record(
  {
    Id: text,
    Title: text,
    Rating: number,
    ReviewText: text,
    UserNickname: text,
    SubmissionTime: text,
    SyndicationSource: record({ Name: text }),
    BadgesOrder: list(text),
    Photos: list(record({ Id: text, Sizes: record({ thumbnail: record({ Url: text }) }) })),
    TotalPositiveFeedbackCount: number,
    TotalNegativeFeedbackCount: number,
    ContextDataValues: list(record({ Id: text, Value: text }, 'Id')),
  },
  'Id',
)

const statistics = record({
  AverageOverallRating: number,
  TotalReviewCount: number,
  RatingDistribution: list(record({ RatingValue: number, Count: number })),
  RecommendedCount: number,
  NotRecommendedCount: number,
  ContextDataDistribution: list(
    record({ Id: text, Values: list(record({ Value: text, Count: number })) }, 'Id'),
  ),
})

/** A page of reviews; an answer without a list of them is none. */
export const readReviews = answer<ReviewsAnswer>(
  record(
    {
      Results: list(review),
      Offset: number,
      Limit: number,
      Includes: record({
        ProductsOrder: list(text),
        Products: byName(record({ ReviewStatistics: statistics })),
      }),
    },
    'Results',
  ),
)
