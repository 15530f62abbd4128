import { logFailure } from '../../core/failures'
import { isSearchURL } from '../../core/links'
import { Constants, primeTirvu, primeTirvuID } from '../../core/listing_rules'
import { readQuery } from '../../platform/address'
import { askSearch } from '../search/askSearch'
import {
  atOffset,
  setupProductsRequestEndpoint,
  sortOf,
  withFilters,
  withoutFilters,
} from '../search/requestTexts'
import type { HotsiteContext } from '../state/HotsiteContext'
import { followRun, startListingPage, startRun, type ListingPage } from '../state/runs'
import { fetchProductIds, switchesOf } from './fetchProductIds'
import { getSellerId } from './sellerId'

/** The next page of the unfiltered listing. A listing's first page is followed by its filters. */
export async function fetchProducts(context: HotsiteContext, isFirstLoad = false, isWorldProducts = false) {
  const { configs } = context.props.screenProps
  const { paginationEnd, offset, lastProductsRequestEndpoint, slugResult, sellerId } = context.state
  if (paginationEnd) return end(context)
  const page = startListingPage(context)
  if (!page) return
  try {
    const request =
      offset && lastProductsRequestEndpoint
        ? atOffset(configs, lastProductsRequestEndpoint, offset)
        : await firstRequest(context, page, isWorldProducts)
    if (!page.isCurrent()) return
    if (!request) return end(context)
    await fetchProductIds(
      context,
      configs,
      request,
      false,
      isFirstLoad,
      getSellerId(slugResult, sellerId),
      page,
    )
    if (isFirstLoad && page.isCurrent() && !context.state.loadProductsError)
      void fetchAggregations(context, withFilters(request))
  } catch (failure) {
    logFailure('fetchProducts error - ', failure)
    page.write({ loading: false, loadProductsError: true })
  } finally {
    page.done()
  }
}

/** Where a listing has nothing more to load, nothing waits any longer. */
export const end = (context: HotsiteContext) => followRun(context, 'listing').write({ loading: false })

/** Begins the listing: notes its request, and what that says of the order and the delivery switch. */
async function firstRequest(context: HotsiteContext, page: ListingPage, isWorldProducts: boolean) {
  const { configs, deepLink } = context.props.screenProps
  const { state } = context
  const { requestParams, slugResult, pageParams } = state
  const listing = await setupProductsRequestEndpoint(
    configs,
    pageParams ?? (isSearchURL(requestParams?.url) ? slugResult : requestParams),
    state.offset,
    state.selectedSortBy,
    state.primeChecked,
    state.searchTerm,
    state.hotsiteParams,
    state.searchContext,
    deepLink?.url,
  )
  if (!listing) return undefined
  const request = isWorldProducts ? listing : withoutFilters(listing)
  const primeChecked = hasPrimeFilter(request)
  const isChain =
    configs.brand === 'ovra' &&
    getSellerId(slugResult, state.sellerId) === (configs.kelmId || '52931048000173')
  const wasFiltered = state.lastFilteredProductsRequestEndpoint && requestParams?.type === 'search'
  page.write({
    productListExists: true,
    primeChecked,
    lastProductsRequestEndpoint: request,
    lastFilteredProductsRequestEndpoint: undefined,
    selectedSortBy: sortOf(request),
    ...(isChain || (wasFiltered && primeChecked) ? { showPrimeSwitch: false } : {}),
  })
  return request
}

function hasPrimeFilter(request: string) {
  const parameters = readQuery(request)
  const isTirvu = parameters.some(([name, value]) => name === 'source' && value === 'tirvu')
  const [prime] = readQuery(`?${isTirvu ? primeTirvu(primeTirvuID()) : Constants.PRIME_FILTER}`)
  return parameters.some(([name, value]) => name === 'filter' && value === prime?.[1])
}

/** The filters that would narrow a listing. */
export async function fetchAggregations(context: HotsiteContext, request: string | undefined) {
  if (!request) return
  const run = startRun(context, 'filters')
  const reply = await askSearch(request)
  const { aggregations, _result } = reply ?? {}
  if (!aggregations) return
  run.write({
    filters: aggregations,
    ...switchesOf(aggregations),
    totalFilteredProducts: _result?.total ?? 0,
  })
}
