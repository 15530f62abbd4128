import { orElse } from '../../core/failures'
import { logPageLoad } from '../../core/tracking'
import { askSearch } from '../search/askSearch'
import {
  setupFilteredProductsRequestEndpoint,
  setupFilterRequestEndpoint,
  sortOf,
} from '../search/requestTexts'
import type { HotsiteContext } from '../state/HotsiteContext'
import { emptyListing, filterChoice, type ListingState } from '../state/ListingState'
import { addProducts } from './fetchProductIds'
import { fetchProducts } from './fetchProducts'
import { end, nextPage } from './nextPage'

/** The next page of the listing with the applied filters. */
export async function fetchFilteredProducts(context: HotsiteContext, scroll = true) {
  const { configs } = context.props.screenProps
  const { state } = context
  const applied = state.lastFilteredProductsRequestEndpoint
  if (state.paginationEnd || !applied) return end(context)
  await nextPage(context, 'fetchFilteredProducts error - ', async (run) => {
    logPageLoad(state.type, configs.brand, state)
    const request = setupFilteredProductsRequestEndpoint(configs, applied, state.offset)
    run.write({ productListExists: true, lastFilteredProductsRequestEndpoint: request })
    await addProducts(context, run, { request, scroll, track: true })
  })
}

/**
 * Selects an option in the filters, which then show it as chosen, with the number of products that it would find. A sort
 * order shows as chosen at once. If the request fails the choice is undone, and the result is false.
 */
export async function fetchFilters(context: HotsiteContext, link: string | null | undefined) {
  const { loads, props, state } = context
  const { draft } = state
  const run = loads.begin('filters')
  const request = setupFilterRequestEndpoint(props.screenProps.configs, link)
  const before = filterChoice(state)
  const selectedSortBy = sortOf(request) ?? before.selectedSortBy
  run.write({ loadingFilters: true, draft: { ...before, selectedSortBy } })
  const choice = await orElse('fetchFilters error - ', draft, async () => {
    const { aggregations: filters, _result } = request ? await askSearch(request) : {}
    return filters ? { request, filters, totalFilteredProducts: _result?.total ?? 0, selectedSortBy } : draft
  })
  const hasFailed = run.isCurrent() && Boolean(request) && choice === draft
  run.write({ draft: choice, loadingFilters: false })
  return !hasFailed
}

/** Lists the products of what was chosen in the filters, or of another filter request. */
export async function applyFilters(context: HotsiteContext, scroll = true, request?: string) {
  const { draft } = context.state
  const applied = request ?? draft?.request
  if (!applied) return
  const chosen = !request && draft ? { filters: draft.filters, selectedSortBy: draft.selectedSortBy } : {}
  context.setState({ ...emptyListing, ...chosen, lastFilteredProductsRequestEndpoint: applied })
  await fetchFilteredProducts(context, scroll)
}

/** Lists the page's own products again, without filters. */
export function clearListing(context: HotsiteContext, changes: Partial<ListingState> = {}) {
  context.setState({ ...emptyListing, lastFilteredProductsRequestEndpoint: undefined, ...changes })
  return fetchProducts(context, true)
}

/** Searches what the customer typed, in place of the term that the search had put right. */
export async function fetchSuggestion(context: HotsiteContext, link: string | null | undefined) {
  const { configs } = context.props.screenProps
  const asked = setupFilterRequestEndpoint(configs, link)
  if (!asked || !link) return end(context)
  await nextPage(context, 'fetchSuggestion error - ', async (run) => {
    const request = setupFilteredProductsRequestEndpoint(configs, asked, context.state.offset)
    run.write({
      productListExists: true,
      lastFilteredProductsRequestEndpoint: request,
      lastProductsRequestEndpoint: link,
    })
    await addProducts(context, run, { request, track: true })
  })
}

/**
 * Narrows the listing to a vehicle. It rejects if the vehicle has no products here, and then lists the page's own again;
 * it also rejects if the filter can't be loaded, and then the listing is as it was before.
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
  const run = context.loads.begin('listing')
  const request = setupFilterRequestEndpoint(context.props.screenProps.configs, link)
  const reply = await askSearch(request ?? '').catch(() => undefined)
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
  const { lastFilteredProductsRequestEndpoint: applied, vehicleBefore } = context.state
  if (!applied) return clearListing(context, vehicleBefore)
  context.setState({ ...emptyListing, ...vehicleBefore })
  return fetchFilteredProducts(context, false)
}
