import type { BrandKey } from '../../core/brand'
import { orElse } from '../../core/failures'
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
import type { HotsitePage } from '../state/HotsitePage'
import { addProducts, switchesOf } from './fetchProductIds'
import { end, nextPage, type ListingRun } from './nextPage'
import { getSellerId } from './sellerId'

/** The next page of the unfiltered listing. A listing's first page is followed by its filters. */
export async function fetchProducts(hotsite: HotsitePage, isFirstLoad = false, isWorldProducts = false) {
  const { configs } = hotsite.props.screenProps
  const { paginationEnd, offset, lastProductsRequestEndpoint } = hotsite.state
  if (paginationEnd) return end(hotsite)
  await nextPage(hotsite, 'fetchProducts error - ', async (run) => {
    const request =
      offset && lastProductsRequestEndpoint
        ? atOffset(configs, lastProductsRequestEndpoint, offset)
        : await firstRequest(hotsite, run, isWorldProducts)
    if (!run.isCurrent()) return
    if (!request) return end(hotsite)
    await addProducts(hotsite, run, { request, track: isFirstLoad })
    if (isFirstLoad && run.isCurrent()) void fetchAggregations(hotsite, withFilters(request))
  })
}

/** Begins the listing: notes its request, and what that says of the order and the delivery switch. */
async function firstRequest(hotsite: HotsitePage, run: ListingRun, isWorldProducts: boolean) {
  const { configs, deepLink } = hotsite.props.screenProps
  const { state } = hotsite
  const { requestParams, slugResult, pageParams } = state
  const listing = await setupProductsRequestEndpoint({
    configs,
    record: pageParams ?? (isSearchURL(requestParams?.url) ? slugResult : requestParams),
    offset: state.offset,
    sortBy: state.selectedSortBy,
    isPrime: state.primeChecked,
    searchTerm: state.searchTerm,
    isAsTyped: state.isAsTyped,
    component: state.hotsiteParams,
    searchContext: state.searchContext,
    deepLinkUrl: deepLink?.url,
  })
  if (!listing) return undefined
  const request = isWorldProducts ? listing : withoutFilters(listing)
  const primeChecked = hasPrimeFilter(request)
  const isChain =
    hasChain[configs.brand] &&
    getSellerId(slugResult, state.sellerId) === (configs.kelmId || '52931048000173')
  const wasFiltered = state.lastFilteredProductsRequestEndpoint && requestParams?.type === 'search'
  run.write({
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

/** Loads the filters that a listing offers. */
export const fetchAggregations = (hotsite: HotsitePage, request: string | undefined) =>
  orElse('fetchAggregations error - ', undefined, async () => {
    if (!request) return
    const run = hotsite.loads.begin('filters')
    const { aggregations, _result } = await askSearch(request)
    if (!aggregations) return
    run.write({
      filters: aggregations,
      ...switchesOf(aggregations),
      totalFilteredProducts: _result?.total ?? 0,
    })
  })
/** Whether a chain of physical stores sells in the brand's app. */
const hasChain: Record<BrandKey, boolean> = { ovra: true, teka: false, pilo: false, vrun: false }
