import { withQuery } from '../../platform/address'
import { fetchJSON } from '../requests/requests'
import { isMakeup } from '../product/categories'
import { isEnabled } from '../config/isEnabled'
import { ask, wasAnswered, whateverComes } from '../store/calls/ask'
import { moreReviewsCall, reviewPhotosCall, reviewsCall } from '../store/entities/reviews'
import type { PageThunk, ProductState } from '../store/productState'
import { readReviews } from './readReviews'

const newestFirst = 'SubmissionTime:desc'

/** Loads a product's first reviews in an order, unless they are cached or loading. Resolves to false if that fails. */
export const fetchReviews =
  (productId: string, order = newestFirst): PageThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const { configuration, entities } = getState()
    const { order: known, isLoading } = entities.reviews[productId] ?? {}
    if (!isEnabled(configuration.feature.reviews) || isLoading || known === order) return true
    const load = async () => ({ reviews: await fetchPage(getState(), productId, order), order })
    return wasAnswered(dispatch(ask(reviewsCall, productId, load)))
  }

/** Loads the next page of reviews. Rejects when the request fails. */
export const fetchMoreReviews =
  (productId: string): PageThunk<Promise<unknown>> =>
  (dispatch, getState) => {
    const { order = newestFirst, offset = 0, limit = 0 } = getState().entities.reviews[productId] ?? {}
    const load = async () => ({
      reviews: await fetchPage(getState(), productId, order, offset + limit),
      order,
    })
    return dispatch(ask(moreReviewsCall, productId, load))
  }

/** Loads the first reviews of a makeup product that have photos. */
export const fetchReviewsPhotos =
  (productId: string, order = newestFirst): PageThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { configuration, entities } = getState()
    const breadcrumb = entities.velkor[productId]?.result?.breadcrumb
    if (!isEnabled(configuration.feature.reviews) || !isMakeup(configuration, breadcrumb)) return
    const load = async () => ({ reviews: await fetchPage(getState(), productId, order, 0, 'review-image') })
    await whateverComes(dispatch(ask(reviewPhotosCall, productId, load)))
  }

async function fetchPage(
  { configuration }: ProductState,
  productId: string,
  sort: string,
  offset = 0,
  kind: 'reviews' | 'review-image' = 'reviews',
) {
  const url = withQuery(`${configuration.endpoints.productReviewsBFF}${kind}?`, {
    offset,
    limit: 5,
    sort,
    filter: `ProductId:${productId}`,
  })
  return readReviews((await fetchJSON<unknown>(url)).body)
}
