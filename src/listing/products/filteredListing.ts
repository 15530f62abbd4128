import { logPageLoad } from '../../core/tracking'
import { askSearch } from '../search/askSearch'
import {
  setupFilteredProductsRequestEndpoint,
  setupFilterRequestEndpoint,
  sortOf,
} from '../search/requestTexts'
import type { HotsiteContext } from '../state/HotsiteContext'
import { emptyListing, type HotsiteScreenState } from '../state/HotsiteScreenState'
import { startListingPage, startRun } from '../state/runs'
import { fetchProductIds } from './fetchProductIds'
import { end, fetchProducts } from './fetchProducts'
import { getSellerId } from './sellerId'

/** The next page of the listing with the applied filters. */
export async function fetchFilteredProducts(context: HotsiteContext, scroll = true) {
  const { configs } = context.props.screenProps
  const { state } = context
  const applied = state.lastFilteredProductsRequestEndpoint
  if (state.paginationEnd || !applied) return end(context)
  const page = startListingPage(context)
  if (!page) return
  logPageLoad(state.type, configs.brand, state)
  const request = setupFilteredProductsRequestEndpoint(configs, applied, state.offset)
  page.write({ productListExists: true, lastFilteredProductsRequestEndpoint: request })
  const sellerId = getSellerId(state.slugResult, state.sellerId)
  await fetchProductIds(context, configs, request, scroll, true, sellerId, page)
}

/** The request that a choice in the filter modal starts from. */
export const requestInForce = (state: HotsiteScreenState) =>
  state.draftFilterRequest ?? state.lastFilteredProductsRequestEndpoint ?? state.lastProductsRequestEndpoint

/**
 * Shows what a choice in the filter modal would find: the filters with its marks, and how many products.
 * A choice that fails is taken back, also one of the order.
 */
export async function fetchFilters(context: HotsiteContext, link: string | null | undefined) {
  const run = startRun(context, 'filters')
  const request = setupFilterRequestEndpoint(context.props.screenProps.configs, link)
  const reply = request ? await askSearch(request) : null
  const found = reply?.aggregations && {
    draftFilterRequest: request,
    filters: reply.aggregations,
    totalFilteredProducts: reply._result?.total ?? 0,
  }
  const { state } = context
  const selectedSortBy = sortOf(found ? request : requestInForce(state)) ?? state.selectedSortBy
  run.write({ ...found, selectedSortBy, loadingFilters: false, loading: false })
}

/** Lists the products of a filter request: that of the choices in the modal, unless another is given. */
export async function applyFilters(
  context: HotsiteContext,
  scroll = true,
  request = context.state.draftFilterRequest,
) {
  if (!request) return
  context.setState({ ...emptyListing, lastFilteredProductsRequestEndpoint: request })
  await fetchFilteredProducts(context, scroll)
}

/** Lists the page's own products again, without filters. */
export function clearListing(context: HotsiteContext, changes: Partial<HotsiteScreenState> = {}) {
  context.setState({ ...emptyListing, lastFilteredProductsRequestEndpoint: undefined, ...changes })
  return fetchProducts(context, true)
}

/** Searches what the customer typed, in place of the term that the search had put right. */
export async function fetchSuggestion(context: HotsiteContext, link: string | null | undefined) {
  const { configs } = context.props.screenProps
  const { offset, slugResult, sellerId } = context.state
  const asked = setupFilterRequestEndpoint(configs, link)
  if (!asked || !link) return end(context)
  const page = startListingPage(context)
  if (!page) return
  const request = setupFilteredProductsRequestEndpoint(configs, asked, offset)
  page.write({
    productListExists: true,
    lastFilteredProductsRequestEndpoint: request,
    lastProductsRequestEndpoint: link,
  })
  await fetchProductIds(context, configs, request, false, true, getSellerId(slugResult, sellerId), page)
}

/**
 * Narrows the listing to a vehicle. It rejects where the vehicle has no products here, and lists the page's own
 * again; and where the filter can't be had: then the listing is as it was before.
 */
export async function fetchFiltersAndProducts(context: HotsiteContext, link: string, hasItems: boolean) {
  if (!hasItems) {
    void clearListing(context, {
      garageHasItems: false,
      garageFilterApplied: true,
      lastGarageFilters: [],
    })
    throw new Error('Nenhum produto para o veículo')
  }
  const run = startRun(context, 'listing')
  const request = setupFilterRequestEndpoint(context.props.screenProps.configs, link)
  const reply = request ? await askSearch(request) : null
  if (!reply?.aggregations) {
    if (run.isCurrent()) void restoreListing(context)
    throw new Error('Filtro do veículo sem resposta')
  }
  const total = reply._result?.total ?? 0
  run.write({
    ...emptyListing,
    lastFilteredProductsRequestEndpoint: request,
    filters: reply.aggregations,
    totalFilteredProducts: total,
    garageFilterApplied: true,
    garageHasItems: total > 0,
  })
  if (run.isCurrent()) void fetchFilteredProducts(context)
}

/** Lists again what was listed before a vehicle filter that failed. */
export function restoreListing(context: HotsiteContext) {
  const changes = { garageFilterApplied: false, fipeCodeFiltered: undefined, lastGarageFilters: [] }
  const applied = context.state.lastFilteredProductsRequestEndpoint
  if (!applied) return clearListing(context, changes)
  context.setState({ ...emptyListing, ...changes })
  return fetchFilteredProducts(context, false)
}
