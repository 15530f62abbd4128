export { Constants } from './Constants'
export {
  formatPriceRangeFilter,
  isPrice,
  numberOfSelectedFilters,
  numberOfSelectedFiltersFormatted,
  replaceFilterSeparators,
  replaceSpecialChars,
  selectedFilters,
  type SearchFilter,
} from './filters'
export { getSavedCustomerClustersIds } from './savedClusters'
export {
  containsQuodraOrigin,
  containsTirvuOrigin,
  containsVesmerHotsiteOrigin,
  containsVesmerOrigin,
  getVesmerType,
  getVesmerTypes,
  primeTirvu,
  primeTirvuID,
  setupQuessalSourceParam,
} from './searchSource'
export { formatSearchTerm, getSearchTermFromURL } from './searchTerm'
export {
  currentSortByVersion,
  getSortByV2Keys,
  getSortByValues,
  getV2SortByKeyWithV1Key,
  getV2SortByKeyWithValue,
  setupQuessalSortByValue,
} from './sorting'
