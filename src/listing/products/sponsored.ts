import { QarvAdsService, type AdsInfo } from '../../core/api'
import { orElse } from '../../core/failures'
import type { FoundProduct } from '../search/askSearch'
import type { HotsiteContext } from '../state/HotsiteContext'

/** The products that the ads back end places on a category's or a search's listing. */
export const fetchSponsored = ({ props, state }: HotsiteContext): Promise<AdsInfo[]> =>
  orElse('fetchSponsored error - ', [], async () => {
    const { configs, deepLink } = props.screenProps
    const { type, slugResult, searchTerm } = state
    const referer = deepLink?.url
    if (!configs.showQarvAds) return []
    const ads = new QarvAdsService('hotsite')
    if (type === 'category') return inTime(ads.getCategoryAds({ slugResult, referer }))
    return type === 'search' ? inTime(ads.getSearchAds({ searchTerm, referer })) : []
  })

/** Customers don't wait long for what they didn't ask for. */
async function inTime(ads: Promise<AdsInfo[]>) {
  let timer: ReturnType<typeof setTimeout> | undefined
  const late = new Promise<AdsInfo[]>((resolve) => (timer = setTimeout(() => resolve([]), 2000)))
  return Promise.race([ads, late]).finally(() => clearTimeout(timer))
}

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
