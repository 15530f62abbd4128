import { TessikService, type AskedPublications, type SlugResult } from '../../core/api'
import { extrasOf, readList, type ListSetting } from '../../core/config'
import type { HotsiteContext } from '../state/HotsiteContext'
import type { HotsiteEntry } from '../state/ListingState'
import { canRequestStoreInStoreInfo } from './pageRules'
import { sortHotsites } from './sortHotsites'
import { setupStoreInStoreHotsites, type StorePublications } from './storeInStore'

/** What editors published for a page, in its order. `published` is null when that could not be had. */
export async function fetchContent(context: HotsiteContext, page: SlugResult, categoryType: string) {
  const { configs } = context.props.screenProps
  const [{ page: published, storeInStoreName }, coupon] = await Promise.all([
    fetchPublications(context, page, categoryType),
    new TessikService('hotsite').fetchFirstLaunchCoupon(),
  ])
  const { typesToDisable } = extrasOf<{ typesToDisable: ListSetting }>('firstLaunchCoupon')
  const hasCoupon = coupon && !readList(typesToDisable, ['hotsite', 'special']).includes(page.type ?? '')
  const entries: HotsiteEntry[] = [...(hasCoupon ? [coupon] : []), ...sortHotsites(configs, published)]
  return { published, entries, storeInStoreName }
}

async function fetchPublications(
  context: HotsiteContext,
  page: SlugResult,
  categoryType: string,
): Promise<StorePublications> {
  const { configs, deepLink } = context.props.screenProps
  const { url } = page
  const content = new TessikService('hotsite')
  if (page.type === 'offer') return { page: answered(await content.fetchPublications('offer')) }
  if (canRequestStoreInStoreInfo(configs, page, deepLink?.url)) {
    const store = { context, slugResult: page, brand_name: configs.brand_name, configs, categoryType, url }
    return setupStoreInStoreHotsites(store)
  }
  return { page: await content.fetchHotsitePublications(url, categoryType, page) }
}

const answered = (page: AskedPublications) => (Array.isArray(page) ? null : page)
