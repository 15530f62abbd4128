import type { ComponentType } from 'react'
import type { Review, ReviewStatistics } from '../store/entities/reviewRecord'
import type { Breadcrumb } from '../product/categories'

export type SummaryProps = {
  productId: string
  stats: ReviewStatistics
  /** The categories of the page's product; the reviews may be those of a sibling. */
  breadcrumb?: Breadcrumb
}
type Summary = ComponentType<SummaryProps>
/** The components that show the reviews of a kind of product. */
export type ReviewsLook = {
  /** The statistics of all reviews, above the first ones. */
  readonly Summary: Summary
  /** The same above the full list. */
  readonly Head?: Summary
  readonly ReviewItem: ComponentType<{ productId: string; review: Review }>
  readonly moreText: string
}
export type ShownReviews = SummaryProps & { look: ReviewsLook; reviews: readonly Review[] }
