import type { ComponentType } from 'react'
import type { Review, ReviewStatistics } from '../../core/opinions/reviewRecord'

type Summary = ComponentType<{ productId: string; stats: ReviewStatistics }>
/** How the reviews of a kind of product are drawn. */
export type ReviewsLook = {
  /** All reviews in numbers, over the first ones. */
  readonly Summary: Summary
  /** The same over the whole list. */
  readonly Head?: Summary
  readonly ReviewItem: ComponentType<{ productId: string; review: Review }>
  readonly moreText: string
}
export type ShownReviews = {
  productId: string
  look: ReviewsLook
  reviews: readonly Review[]
  stats: ReviewStatistics
}
