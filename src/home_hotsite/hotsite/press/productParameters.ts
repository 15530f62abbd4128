import { QarvAdsService, type ProductCellRecord } from '../../../core/api'
import { offerParameters } from '../../../core/links'
import { pfmParams } from '../../../core/tracking'
import { HotsiteService, type ListingState } from '../../../listing'

/** What the product page learns of the listing that a product was pressed in; positions count from 0. */
export function productParameters(cell: ProductCellRecord, position: number, state: ListingState) {
  const { type, searchTerm, slugResult, deepLink, oneDayDeliveryChecked } = state
  const seller = HotsiteService.getSellerId(slugResult, state.sellerId) || deepLink?.queryParams?.sellerId
  const isSearch = type === 'search' && searchTerm
  return [
    ...(oneDayDeliveryChecked ? ['oneDayDeliveryFilter=true'] : []),
    ...offerParameters(cell),
    ...(seller ? [`sellerId=${seller}`] : []),
    ...(isSearch ? pfmParams(searchTerm, 'search', 'grid', position, 'search_page') : []),
    ...new QarvAdsService('hotsite').getQueryParams(cell),
  ]
}
