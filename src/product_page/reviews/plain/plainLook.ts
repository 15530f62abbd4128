import type { ReviewsLook } from '../ReviewsLook'
import { PlainReview } from './PlainReview'
import { RatingOverview, RuledSummary } from './RatingOverview'

export const plainLook: ReviewsLook = {
  Summary: RuledSummary,
  Head: RatingOverview,
  ReviewItem: PlainReview,
  moreText: 'Ver mais avaliações',
}
