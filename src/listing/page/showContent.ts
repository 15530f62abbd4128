/*
 * Fetches a page's published blocks and the coupon, writes them as one list, then starts the
 * request for recommendations. `fetchContent` chooses between the offers, a seller's store and the
 * page's own address. The caller gets the publications back without waiting for the
 * recommendations.
 */
import { TessikService, type PagePublications, type SlugResult } from '../../core/api'
import { extrasOf, readList, type ListSetting } from '../../core/config'
import { isSearchURL } from '../../core/links'
import type { HotsiteContext } from '../state/HotsiteContext'
import type { HotsiteEntry } from '../state/HotsiteScreenState'
import type { Run } from '../state/runs'
import { canRequestStoreInStoreInfo } from './pageRules'
import { fetchCategoryRecommendations, isRecommendationsHotsite } from './recommendations'
import { sortHotsites } from './sortHotsites'
import { setupStoreInStoreHotsites, type StorePublications } from './storeInStore'

/** Shows what editors published. `published` is null when that could not be had. */
export async function showContent(context: HotsiteContext, run: Run, page: SlugResult, categoryType: string) {
  const { configs } = context.props.screenProps
  // Neither request needs the other, so they run together; if one rejects, nothing is written.
  const [{ page: published, storeInStoreName }, coupon] = await Promise.all([
    fetchContent(context, page, categoryType),
    new TessikService('hotsite').fetchFirstLaunchCoupon(),
  ])
  const { typesToDisable } = extrasOf<{ typesToDisable: ListSetting }>('firstLaunchCoupon')
  const hasCoupon = coupon && !readList(typesToDisable, ['hotsite', 'special']).includes(page.type ?? '')
  // The coupon comes before the configured slots.
  const entries: HotsiteEntry[] = [...(hasCoupon ? [coupon] : []), ...sortHotsites(configs, published)]
  // A failed fetch without a coupon leaves the present list alone, while a page published without
  // blocks empties it.
  if (published || entries.length) run.write({ hotsiteArray: entries })

  const recommendations = entries.filter(isRecommendationsHotsite)
  // This follows the write because the products are merged into entries found in the state.
  if (page.type === 'category' && !isSearchURL(page.url) && recommendations.length)
    void fetchCategoryRecommendations(context, recommendations)
  return { published, storeInStoreName }
}

async function fetchContent(
  context: HotsiteContext,
  page: SlugResult,
  categoryType: string,
): Promise<StorePublications> {
  const { configs, deepLink } = context.props.screenProps
  const { url } = page
  const content = new TessikService('hotsite')
  if (page.type === 'offer') return { page: answered(await content.fetchPublications('offer')) }
  // A `tirvu` seller whose link holds two filters falls through to the ordinary publications
  // below.
  if (canRequestStoreInStoreInfo(configs, page, deepLink?.url)) {
    const store = { context, slugResult: page, brand_name: configs.brand_name, configs, categoryType, url }
    return setupStoreInStoreHotsites(store)
  }
  return { page: await content.fetchHotsitePublications(url, categoryType, page) }
}

/** An empty list stands for a failed request. */
const answered = (page: PagePublications) => (Array.isArray(page) ? null : page)
