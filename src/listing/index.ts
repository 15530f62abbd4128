export { HotsiteService } from './HotsiteService'
export { setupModel, type FlexTessikModel } from './page/models'
export { checkCanShowStoreInStore, isWorldProducts } from './page/pageRules'
export { readSlug } from './page/readSlug'
export { searchPage } from './page/searchPage'
export { addCells } from './products/addCells'
export type { Shelf } from './products/fetchHotsiteProducts'
export type { AggregationOption, SearchAggregation } from './search/aggregations'
export { askSearch } from './search/askSearch'
export { hasAggregation, type SearchFilter } from './search/filters'
export {
  removeFilteredOptionsRequestPath,
  setupProductsRequestEndpoint,
  sortFilteredProductsRequestPath,
} from './search/requestTexts'
export { vehicleSearch } from './search/vehicleSearch'
export { getSearchTermsHistory, updateSearchTermsHistory } from './search/termHistory'
export type { HotsiteConfigs } from './settings'
export { createHotsiteStore, type HotsiteStore } from './state/createHotsiteStore'
export type { HotsiteProps, HotsiteScreenProps } from './state/HotsitePage'
export {
  emptyListing,
  filterChoice,
  getCurrentSortBy,
  loaded,
  type HotsiteEntry,
  type ListingState,
  type Subcategory,
} from './state/ListingState'
