import { defineCall } from '../calls/defineCall'
import { entriesSlice, type CallFlags } from '../calls/follow'
import { statisticsOf, type Review, type ReviewsAnswer, type ReviewStatistics } from './reviewRecord'

/** The loaded reviews of a product, in the requested order. */
export type ReviewList = CallFlags & {
  readonly result?: readonly Review[]
  readonly offset?: number
  readonly limit?: number
  readonly order?: string
  readonly stats?: ReviewStatistics
  /** The reviews with photos, which have a request of their own. */
  readonly reviewPhotos?: Pick<ReviewList, 'result' | 'offset' | 'limit'>
}
type Answered = { readonly reviews: ReviewsAnswer; readonly order?: string }

export const reviewsCall = defineCall<Answered>('FETCH_REVIEWS')
export const reviewPhotosCall = defineCall<Answered>('FETCH_REVIEWSPHOTOS')
export const moreReviewsCall = defineCall<Answered>('FETCH_MOREREVIEWS')

const listOf = ({ reviews, order }: Answered): ReviewList => ({
  result: reviews.Results ?? [],
  offset: reviews.Offset,
  limit: reviews.Limit,
  stats: statisticsOf(reviews),
  order,
})
/** Appends a page of reviews. It is dropped if the list's order has changed since the request. */
const withMore = (answer: Answered, { result = [], order }: ReviewList): ReviewList => {
  const more = listOf(answer)
  if (more.order !== order) return {}
  return { ...more, result: [...result, ...(more.result ?? [])] }
}

/** By product id. */
export const reviews = entriesSlice<ReviewList>(({ follow, on }) => [
  follow(reviewsCall, { answered: listOf }),
  follow(moreReviewsCall, { answered: withMore }),
  on(
    reviewPhotosCall.success,
    (list, { reviews: { Results: result = [], Offset: offset, Limit: limit } }) => ({
      ...list,
      reviewPhotos: { result, offset, limit },
    }),
  ),
])
