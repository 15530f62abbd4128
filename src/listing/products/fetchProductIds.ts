import { BFFService, QarvAdsService } from '../../core/api'
import { logFailure } from '../../core/failures'
import {
  brandPrefix,
  trackAppsFlyerEventViewProductList,
  trackGAImpressionsPaginationEvent,
  trackGASearchImpressions,
} from '../../core/tracking'
import { getOneDayDeliveryFilter, getPrimeFilter, type SearchAggregation } from '../search/aggregations'
import { askSearch, type SearchResponse } from '../search/askSearch'
import type { HotsiteConfigs } from '../settings'
import type { HotsiteContext } from '../state/HotsiteContext'
import { startListingPage, type ListingPage } from '../state/runs'
import { scrollToProductList, updatePaginationEnd } from './filterMessage'
import { fetchSponsored, sponsoredAmong } from './sponsored'

/** Adds the products of a request to the listing. */
export async function fetchProductIds(
  context: HotsiteContext,
  configs: HotsiteConfigs,
  request: string,
  scroll = false,
  track = false,
  sellerId?: string,
  page = startListingPage(context),
) {
  if (!page) return
  try {
    const isFirst = context.state.offset === 0
    const [reply, sponsored] = await Promise.all([askSearch(request), isFirst ? fetchSponsored(context) : []])
    if (!page.isCurrent()) return
    if (!reply) return page.write({ loading: false, loadProductsError: true })
    if (reply.products.length) {
      const ads = [...(configs.showQuessalAds ? sponsoredAmong(reply.products) : []), ...sponsored]
      await showProducts(context, page, { configs, reply, ads, scroll, track, sellerId })
    } else {
      updatePaginationEnd(context, reply)
      page.write({ loading: false, loadProductsError: undefined })
      trackGASearchImpressions(context.state)
    }
  } catch (failure) {
    logFailure('fetchProductIds error - ', failure)
    page.write({ loading: false, loadProductsError: true })
  } finally {
    page.done()
  }
}

type Found = {
  configs: HotsiteConfigs
  reply: SearchResponse
  ads: { id: string }[]
  scroll: boolean
  track: boolean
  sellerId?: string
}

/** Sponsored products lead the first page; later ones may already hold them at their own place. */
async function showProducts(context: HotsiteContext, page: ListingPage, found: Found) {
  const { configs, reply, ads, scroll, track, sellerId } = found
  const { adsIds, offset } = context.state
  const leading = offset || adsIds.length ? [] : ads.map(({ id }) => id)
  const ids = [...new Set([...leading, ...reply.products.map(({ id }) => id)])]
  const cells = await new BFFService('hotsite').fetchProductCells(ids, sellerId)
  if (!page.isCurrent()) return
  if (!cells.length) return page.write({ loading: false, loadProductsError: true })

  const { state } = context
  const shown = new QarvAdsService('hotsite').addAdsInfoToProductCells(cells, ads)
  const total = reply._result?.total ?? 0
  page.write({
    loading: false,
    loadProductsError: undefined,
    ...(leading.length ? { adsIds: leading } : {}),
    ...filtersOf(reply.aggregations, offset),
    totalProducts: Math.max(state.totalProducts, total),
    totalFilteredProducts: total,
    // Products without a cell count too, or the next page would begin with products that are already shown.
    offset: offset + ids.length,
    productCells: [...state.productCells, ...shown],
    content: reply.content,
  })
  scrollToProductList(context, configs, reply, offset, scroll)
  if (track) {
    trackAppsFlyerEventViewProductList(context.state.productCells)
    trackGASearchImpressions(context.state)
  }
  if (offset && (state.type === 'search' || state.type === 'category'))
    trackGAImpressionsPaginationEvent(`${brandPrefix(configs.brand)}Busca`, 'Grid Busca', shown, 'Busca')
}

/** The filters of an answer. Later pages come without any, and then the ones before stay. */
function filtersOf(aggregations: SearchAggregation[] | undefined, offset: number) {
  if (aggregations?.length) return { filters: aggregations, ...switchesOf(aggregations) }
  return offset ? {} : { filters: [] }
}

/** The delivery switches show what the search applied. */
export const switchesOf = (aggregations: SearchAggregation[]) => ({
  primeChecked: Boolean(getPrimeFilter(aggregations)?.filtered),
  oneDayDeliveryChecked: Boolean(getOneDayDeliveryFilter(aggregations)?.filtered),
})
