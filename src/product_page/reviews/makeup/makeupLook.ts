import type { ReviewsLook } from '../ReviewsLook'
import { CustomerSummary } from './CustomerSummary'
import { MakeupReview } from './MakeupReview'

export const makeupLook: ReviewsLook = {
  Summary: CustomerSummary,
  ReviewItem: MakeupReview,
  moreText: 'Ver mais resenhas',
}
