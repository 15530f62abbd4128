/*
 * Bundles the components for plain reviews; the head over the whole list adds star bars to the
 * summary.
 */
import type { ReviewsLook } from '../ReviewsLook'
import { PlainReview } from './PlainReview'
import { RatingOverview } from './RatingOverview'
import { ReviewSummary } from './ReviewSummary'

export const plainLook: ReviewsLook = {
  Summary: ReviewSummary,
  Head: RatingOverview,
  ReviewItem: PlainReview,
  moreText: 'Ver mais avaliações',
}
