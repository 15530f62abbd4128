import { extrasOf, type ListSetting, type ScreenConfigs } from '../core/config'

/** The settings of a screen that shows pages of the site. */
export type HotsiteConfigs = ScreenConfigs & {
  brand_name?: string
  /** The screen runs in a stack of the feature's own. */
  standalone?: boolean
  indexedHotsiteKeys?: ListSetting
  hotsiteCategoryTypes?: ListSetting
  categoryFilterIds?: ListSetting
  seller_info_endpoint?: string
  store_in_store_enabled?: boolean
  store_in_store_path?: string
  store_in_store_types?: ListSetting
  quessal_endpoint?: string
  productListLimit?: number | string
  /** A key of older links. */
  productListSortBy?: string
  showQuessalAds?: boolean
  showQarvAds?: boolean
  /** The seller id of the store chain. */
  kelmId?: string
  searchSuggestionEnabled?: boolean
}

/** What the remote configuration says of these pages. */
type HotsiteExtras = {
  tessikFetchPageEnabled: boolean
  disableSubcategoryFetchForIds: ListSetting
  oneDayDeliveryEnabled: boolean
  primeFilterIds: ListSetting
  primeFilterOptionValues: ListSetting
  oneDayDeliveryFilterIds: ListSetting
  oneDayDeliveryFilterOptionValues: ListSetting
}

export const hotsiteExtras = () => extrasOf<HotsiteExtras>('hotsite')
