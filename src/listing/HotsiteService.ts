import { getNestedItems } from '../core/formats'
import { openers } from '../core/links'
import { getFreeShippingMessageChecked, setFreeShippingMessageChecked } from './freeShippingNotice'
import { getCategoryType } from './page/categoryType'
import { fetchHotsitePage } from './page/fetchHotsitePage'
import { fetchSellerInfo } from './page/fetchSellerInfo'
import { fetchSlug } from './page/fetchSlug'
import { setupBannerContent, setupModel, setupZembaNavigation } from './page/models'
import { canRequestStoreInStoreInfo } from './page/pageRules'
import {
  fetchCategoryRecommendations,
  isRecommendationsHotsite,
  setupRecommendationHotsite,
  setupRecommendations,
} from './page/recommendations'
import { sortHotsites } from './page/sortHotsites'
import { setupStoreInStoreHotsites } from './page/storeInStore'
import { getTextAlign } from './page/textAlign'
import { fetchHotsiteProducts } from './products/fetchHotsiteProducts'
import { fetchProductIds } from './products/fetchProductIds'
import { fetchAggregations, fetchProducts } from './products/fetchProducts'
import { fetchSubcategories } from './products/fetchSubcategories'
import {
  applyFilters,
  clearListing,
  fetchFilteredProducts,
  fetchFilters,
  fetchFiltersAndProducts,
  fetchSuggestion,
  restoreListing,
} from './products/filteredListing'
import {
  getScrollTimeout,
  scrollToProductList,
  showFilterMessageWithTimeout,
  updatePaginationEnd,
} from './products/filterMessage'
import { getSellerId } from './products/sellerId'
import { setupSearchResult } from './products/setupSearchResult'
import {
  getCategoryFilterIds,
  getOneDayDeliveryFilter,
  getOneDayDeliveryFilterEndpoint,
  getOneDayDeliveryFilterIds,
  getOneDayDeliveryFilterOption,
  getOneDayDeliveryFilterOptionValues,
  getPrimeFilter,
  getPrimeFilterEndpoint,
  getPrimeFilterIds,
  getPrimeFilterOption,
  getPrimeFilterOptionValues,
} from './search/aggregations'
import { countFilterParams } from './search/siteLink'
import type { HotsiteConfigs } from './settings'

/**
 * Loads pages of the site, lists their products, and opens what is tapped on them.
 * What loads takes the screen that it works for, and writes into its state while the screen shows.
 */
export const HotsiteService = {
  fetchHotsitePage,
  fetchSlug,
  getCategoryType,
  fetchSellerInfo,
  canRequestStoreInStoreInfo,
  setupStoreInStoreHotsites,
  sortHotsites,
  fetchCategoryRecommendations,
  setupRecommendations,
  isRecommendationsHotsite,
  setupRecommendationHotsite,
  setupModel,
  setupBannerContent,
  setupZembaNavigation,
  getNestedItems,
  countFilterParams,

  fetchProducts,
  fetchProductIds,
  fetchFilteredProducts,
  fetchFilters,
  fetchAggregations,
  fetchSuggestion,
  fetchFiltersAndProducts,
  fetchSubcategories,
  applyFilters,
  clearListing,
  restoreListing,
  setupSearchResult,
  updatePaginationEnd,
  scrollToProductList,
  getScrollTimeout,
  showFilterMessageWithTimeout,
  getSellerId,
  fetchHotsiteProducts,

  getCategoryFilterIds,
  getPrimeFilterIds,
  getPrimeFilterOptionValues,
  getPrimeFilter,
  getPrimeFilterOption,
  getPrimeFilterEndpoint,
  getOneDayDeliveryFilterIds,
  getOneDayDeliveryFilterOptionValues,
  getOneDayDeliveryFilter,
  getOneDayDeliveryFilterOption,
  getOneDayDeliveryFilterEndpoint,
  isSearchSuggestionEnabled: ({ searchSuggestionEnabled }: HotsiteConfigs) =>
    Boolean(searchSuggestionEnabled),

  ...openers,
  getFreeShippingMessageChecked,
  setFreeShippingMessageChecked,
  getTextAlign,
}
