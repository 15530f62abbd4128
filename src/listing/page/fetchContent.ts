import { TessikService, type AskedPublications, type SlugResult } from '../../core/api'
import { extrasOf, readList, type ListSetting } from '../../core/config'
import { inTime } from '../../core/timing'
import { hasAggregation } from '../search/filters'
import { hotsiteExtras } from '../settings'
import type { HotsitePage } from '../state/HotsitePage'
import type { HotsiteEntry } from '../state/ListingState'
import { getCategoryType } from './categoryType'
import { canRequestStoreInStoreInfo } from './pageRules'
import { sortHotsites } from './sortHotsites'
import { setupStoreInStoreHotsites, type StorePublications } from './storeInStore'

/** What editors published for a page, in its order. `published` is null when that could not be had. */
export async function fetchContent(hotsite: HotsitePage, page: SlugResult) {
  const { configs } = hotsite.props.screenProps
  const content = new TessikService('hotsite')
  const categoryType = await getCategoryType(page, hasAggregation(page))
  const [{ page: published, storeInStoreName }, coupon] = await Promise.all([
    fetchPublications(hotsite, page, categoryType),
    inTime(content.fetchFirstLaunchCoupon(), undefined),
  ])
  const { typesToDisable } = extrasOf<{ typesToDisable: ListSetting }>('firstLaunchCoupon')
  const hasCoupon = coupon && !readList(typesToDisable, ['hotsite', 'special']).includes(page.type ?? '')
  const entries: HotsiteEntry[] = [...(hasCoupon ? [coupon] : []), ...sortHotsites(configs, published)]
  const hasParams = !published?.hotsiteconfig?.component && hotsiteExtras().tessikFetchPageEnabled
  const pageParams = hasParams ? await content.fetchPage(page.url, categoryType, page) : null
  return { published, entries, storeInStoreName, pageParams, categoryType }
}

async function fetchPublications(
  hotsite: HotsitePage,
  page: SlugResult,
  categoryType: string,
): Promise<StorePublications> {
  const { configs, deepLink } = hotsite.props.screenProps
  const { url } = page
  const content = new TessikService('hotsite')
  if (page.type === 'offer') return { page: answered(await content.fetchPublications('offer')) }
  if (canRequestStoreInStoreInfo(configs, page, deepLink?.url)) {
    const store = { hotsite, slugResult: page, brand_name: configs.brand_name, configs, categoryType, url }
    return setupStoreInStoreHotsites(store)
  }
  return { page: await content.fetchHotsitePublications(url, categoryType, page) }
}

const answered = (page: AskedPublications) => (Array.isArray(page) ? null : page)
