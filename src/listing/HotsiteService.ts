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

const isSearchSuggestionEnabled = ({ searchSuggestionEnabled }: HotsiteConfigs) =>
  Boolean(searchSuggestionEnabled)

/**
 * Loads pages of the site, lists their products, and opens what is tapped on them. Functions that load take a
 * `HotsitePage`, and write into its state for as long as it shows.
 */
export const HotsiteService = lazily({
  fetchHotsitePage: () => fetchHotsitePage,
  fetchSlug: () => fetchSlug,
  getCategoryType: () => getCategoryType,
  fetchSellerInfo: () => fetchSellerInfo,
  canRequestStoreInStoreInfo: () => canRequestStoreInStoreInfo,
  setupStoreInStoreHotsites: () => setupStoreInStoreHotsites,
  sortHotsites: () => sortHotsites,
  fetchCategoryRecommendations: () => fetchCategoryRecommendations,
  setupRecommendations: () => setupRecommendations,
  isRecommendationsHotsite: () => isRecommendationsHotsite,
  setupRecommendationHotsite: () => setupRecommendationHotsite,
  setupModel: () => setupModel,
  setupBannerContent: () => setupBannerContent,
  setupZembaNavigation: () => setupZembaNavigation,
  getNestedItems: () => getNestedItems,
  countFilterParams: () => countFilterParams,

  fetchProducts: () => fetchProducts,
  fetchProductIds: () => fetchProductIds,
  fetchFilteredProducts: () => fetchFilteredProducts,
  fetchFilters: () => fetchFilters,
  fetchAggregations: () => fetchAggregations,
  fetchSuggestion: () => fetchSuggestion,
  fetchFiltersAndProducts: () => fetchFiltersAndProducts,
  fetchSubcategories: () => fetchSubcategories,
  applyFilters: () => applyFilters,
  clearListing: () => clearListing,
  restoreListing: () => restoreListing,
  setupSearchResult: () => setupSearchResult,
  updatePaginationEnd: () => updatePaginationEnd,
  scrollToProductList: () => scrollToProductList,
  getScrollTimeout: () => getScrollTimeout,
  showFilterMessageWithTimeout: () => showFilterMessageWithTimeout,
  getSellerId: () => getSellerId,
  fetchHotsiteProducts: () => fetchHotsiteProducts,

  getCategoryFilterIds: () => getCategoryFilterIds,
  getPrimeFilterIds: () => getPrimeFilterIds,
  getPrimeFilterOptionValues: () => getPrimeFilterOptionValues,
  getPrimeFilter: () => getPrimeFilter,
  getPrimeFilterOption: () => getPrimeFilterOption,
  getPrimeFilterEndpoint: () => getPrimeFilterEndpoint,
  getOneDayDeliveryFilterIds: () => getOneDayDeliveryFilterIds,
  getOneDayDeliveryFilterOptionValues: () => getOneDayDeliveryFilterOptionValues,
  getOneDayDeliveryFilter: () => getOneDayDeliveryFilter,
  getOneDayDeliveryFilterOption: () => getOneDayDeliveryFilterOption,
  getOneDayDeliveryFilterEndpoint: () => getOneDayDeliveryFilterEndpoint,
  isSearchSuggestionEnabled: () => isSearchSuggestionEnabled,

  openProduct: () => openers.openProduct,
  openProductPage: () => openers.openProductPage,
  openNavigationDeepLink: () => openers.openNavigationDeepLink,
  openNavigationDeepLinkWithConfigs: () => openers.openNavigationDeepLinkWithConfigs,
  openNavigationDeepLinkWithTitle: () => openers.openNavigationDeepLinkWithTitle,
  openDailyOfferDeeplink: () => openers.openDailyOfferDeeplink,
  openToysFilterDeeplink: () => openers.openToysFilterDeeplink,
  openProductListDeepLink: () => openers.openProductListDeepLink,
  openProductListDeepLinkForQarvAds: () => openers.openProductListDeepLinkForQarvAds,
  getFreeShippingMessageChecked: () => getFreeShippingMessageChecked,
  setFreeShippingMessageChecked: () => setFreeShippingMessageChecked,
  getTextAlign: () => getTextAlign,
})

/** Resolves each member when it is first used, so that the modules of the others don't run. */
function lazily<Members extends Record<string, () => unknown>>(members: Members) {
  const reached = {}
  for (const [name, get] of Object.entries(members)) Object.defineProperty(reached, name, { get })
  return reached as { readonly [Name in keyof Members]: ReturnType<Members[Name]> }
}
