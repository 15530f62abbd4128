import { leaveBreadcrumb } from '../../../core/links'
import {
  emptyListing,
  getCurrentSortBy,
  HotsiteService,
  removeFilteredOptionsRequestPath,
  type AggregationOption,
  type HotsiteScreenState,
  type HotsiteStore,
  type SearchAggregation,
} from '../../../listing'

/** The request that a choice in the filter modal starts from. */
export const requestInForce = (state: HotsiteScreenState) =>
  state.draftFilterRequest ?? state.lastFilteredProductsRequestEndpoint ?? state.lastProductsRequestEndpoint

const noteStep = (step: string, details: Record<string, unknown> = {}) =>
  leaveBreadcrumb(step, { type: 'log', ...details })

export const openFilters = (page: HotsiteStore) =>
  page.setState({ isProductListFilterModalVisible: true, canShowFilterChangeMessageBar: false })

/** Leaves the filter modal; the products stay as they are. */
export function closeFilters(page: HotsiteStore) {
  noteStep('filterCloseButton')
  page.setState({ isProductListFilterModalVisible: false })
}

/** Toggles an option, or takes another order; the products follow once the choice is applied. */
export function chooseFilter(page: HotsiteStore, { value, _links }: AggregationOption) {
  const order = value.startsWith('sort=') ? value.slice('sort='.length) : undefined
  const { selectedSortBy } = page.state
  if (order && order === selectedSortBy) return
  page.setState({
    loadingFilters: true,
    selectedSortBy: order ?? selectedSortBy,
    canShowFilterChangeMessageBar: true,
  })
  const path = _links?.self?.href
  noteStep('selectFilterOption', { path })
  void HotsiteService.fetchFilters(page, path)
}

/** Lists the products of what was chosen. */
export function showFilteredProducts(page: HotsiteStore, scroll = true) {
  const { draftFilterRequest } = page.state
  page.setState({ isProductListFilterModalVisible: false })
  if (!draftFilterRequest) return
  noteStep('filterDoneButton', { endpoint: draftFilterRequest })
  void HotsiteService.applyFilters(page, scroll)
}

/** Takes every choice back, also the order. */
export function clearFilters(page: HotsiteStore) {
  const { lastProductsRequestEndpoint: path } = page.state
  page.setState({
    loadingFilters: true,
    selectedSortBy: getCurrentSortBy(page.props.screenProps.configs),
  })
  noteStep('clearFilters', { path })
  void HotsiteService.fetchFilters(page, path)
}

/** Takes back what was chosen in one filter. */
export function clearFilter(page: HotsiteStore, filter: SearchAggregation) {
  const path = removeFilteredOptionsRequestPath(requestInForce(page.state), filter)
  page.setState({ loadingFilters: true })
  noteStep('filterOptionsClearButton', { path })
  void HotsiteService.fetchFilters(page, path)
}

/** Hides the message on the applied filters, then lists the page's own products again. */
export function undoFilters(page: HotsiteStore) {
  page.setState({ filterChangeMessageBarVisible: false })
  setTimeout(() => page._isMounted && void HotsiteService.clearListing(page), 500)
}

/** Turns a delivery switch, whose filter applies at once. */
export function turnSwitch(page: HotsiteStore, name: DeliverySwitch, isOn: boolean) {
  const { quessal_endpoint: base = '' } = page.props.screenProps.configs
  const { filters } = page.state
  const request =
    name === 'primeChecked'
      ? HotsiteService.getPrimeFilterEndpoint(filters, base)
      : HotsiteService.getOneDayDeliveryFilterEndpoint(filters, base)
  page.setState({ [name]: isOn, canShowFilterChangeMessageBar: false })
  if (request) void HotsiteService.applyFilters(page, true, request)
}
export type DeliverySwitch = 'primeChecked' | 'oneDayDeliveryChecked'

/** Searches what the customer typed, in place of the term that the search had put right. */
export function searchAsTyped(page: HotsiteStore) {
  page.setState({ ...emptyListing, totalProducts: 0 })
  void HotsiteService.fetchSuggestion(page, page.state.content?._links?.self?.href)
}
