import { contentSlots } from './contentSlots'

/** Settings of the site's pages, for their search and what they show. */
export const hotsiteSettings = (backEnds: string) => ({
  indexedHotsiteKeys: contentSlots,
  quessal_endpoint: `${backEnds}/search/search`,
  seller_info_endpoint: `${backEnds}/search/run-query/catalogo/seller-rating/3`,
  productListLimit: 20,
  productListSortBy: 'bestSellers',
  searchSuggestionEnabled: true,
  showQarvAds: true,
  store_in_store_enabled: true,
})
