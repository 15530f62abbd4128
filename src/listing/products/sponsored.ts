/*
 * Gets sponsored products from two sources: a request to the ads service for category and search
 * listings, and the entries of type `ads` within a search's own answer, which are flattened into
 * one record each.
 */
import { QarvAdsService, type AdsInfo } from '../../core/api'
import { orElse } from '../../core/failures'
import { inTime } from '../../core/timing'
import type { FoundProduct } from '../search/askSearch'
import type { HotsitePage } from '../state/HotsitePage'

/** The products that the ads back end places on a category's or a search's listing. */
export const fetchSponsored = ({ props, state }: HotsitePage): Promise<AdsInfo[]> =>
  orElse('fetchSponsored error - ', [], async () => {
    const { configs, deepLink } = props.screenProps
    const { type, slugResult, searchTerm } = state
    const referer = deepLink?.url
    // Stands before the service is built, so that no request is made while ads are switched off.
    if (!configs.showQarvAds) return []
    const ads = new QarvAdsService('hotsite')
    // Both requests go through `inTime` with an empty list to fall back on; a page of another type
    // asks for nothing and gets an empty list.
    if (type === 'category') return inTime(ads.getCategoryAds({ slugResult, referer }), [])
    return type === 'search' ? inTime(ads.getSearchAds({ searchTerm, referer }), []) : []
  })

/** The sponsored products among those that a search found. */
export const sponsoredAmong = (products: readonly FoundProduct[]) =>
  products.flatMap(({ type, name, _meta: meta }) =>
    type === 'ads' && meta?.productId
      ? {
          id: meta.productId,
          name,
          url: meta.clickUrl,
          seller_id: meta.queryString?.sellerId,
          chave: meta.queryString?.key,
          origin: 'QUESSAL',
        }
      : [],
  )
