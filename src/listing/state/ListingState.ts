import type { ProductCellRecord, Publication, SlugResult } from '../../core/api'
import type { ScreenProperties } from '../../core/config'
import { getSortByV2Keys, getV2SortByKeyWithV1Key } from '../../core/listing_rules'
import type { AggregationOption, SearchAggregation } from '../search/aggregations'
import type { SearchedContent } from '../search/askSearch'
import type { HotsiteParams, ListingRecord } from '../search/filters'
import type { HotsiteConfigs } from '../settings'

/** A published block of the page; the first-launch coupon and recommendations come as such, too. */
export type HotsiteEntry = Publication & {
  /** The address of an entry that stands for a whole web page. */
  link?: string
  recommendations?: { title?: string; products?: { id: string }[] }
}

/** The page as its published settings describe it. */
export type PageParams = SlugResult & { condition?: string }
export type Subcategory = AggregationOption & { storeName?: string }
export type PreferredPayment = 'BRAND_CARD' | 'IVU'

/** What is chosen in the filters. The listing follows once it is applied. */
type FilterChoice = {
  request?: string
  filters: SearchAggregation[]
  totalFilteredProducts: number
  selectedSortBy?: string
}

/** A page of the site and the products listed on it: what it asks, filters, sorts and pages. */
export type ListingState = {
  type: string
  /** Nothing shows yet, or the listing is being reloaded. */
  loading: boolean
  /** The products or subcategories below the published content are on their way. */
  loadingFirstProductCells: boolean
  deepLink?: ScreenProperties['deepLink']

  slugResult?: SlugResult & { slugUrl?: string }
  /** What the listing is asked for. */
  requestParams?: ListingRecord & { slugUrl?: string }
  pageParams?: PageParams | null
  hotsiteParams?: HotsiteParams
  /** True until the page says otherwise, since a search lists its products before the page is known. */
  canShowProductList: boolean
  preferredPaymentOption?: PreferredPayment | null
  hotsiteArray: HotsiteEntry[]
  subcategories: Subcategory[]
  sellerId?: string | null
  isSellerPage: boolean
  sellerInfo?: unknown
  storeInStoreName?: string

  searchTerm?: string
  searchContext?: string
  /** The customer wants the typed term, not the one that the search had put right. */
  isAsTyped?: boolean
  emojiSearch: boolean
  tag: string

  productListExists: boolean
  productCells: ProductCellRecord[]
  /** Where the next page begins. */
  offset: number
  paginationEnd: boolean
  /** The page, or the first products of a listing, could not be loaded. */
  loadProductsError?: boolean
  /** Three totals: the largest of the page, that of the result shown, and that of the last answer with products. */
  totalProducts: number
  totalFilteredProducts: number
  lastProductsRequestTotal: number
  content?: SearchedContent
  adsIds: string[]
  selectedSortBy?: string

  filters: SearchAggregation[]
  loadingFilters: boolean
  /** The request of the unfiltered listing; that of the filtered one while filters are applied. */
  lastProductsRequestEndpoint?: string
  lastFilteredProductsRequestEndpoint?: string
  /** What is chosen and not yet applied. */
  draft?: FilterChoice
  primeChecked: boolean
  oneDayDeliveryChecked: boolean
  showPrimeSwitch: boolean

  garageFilterApplied: boolean
  garageHasItems?: boolean
  fipeCodeFiltered?: string | false
  lastGarageFilters?: { id: string; value: string }[]
  /** The vehicle filter that comes back if the one being loaded fails. */
  vehicleBefore?: Pick<ListingState, 'garageFilterApplied' | 'fipeCodeFiltered' | 'lastGarageFilters'>
}

/** The listing before its first page: what every reload, sort, filter and undo begins with. */
export const emptyListing = {
  loading: true,
  loadingFirstProductCells: true,
  loadingFilters: false,
  paginationEnd: false,
  offset: 0,
  productCells: [],
  totalFilteredProducts: 0,
  lastProductsRequestTotal: 0,
  loadProductsError: undefined,
  draft: undefined,
  vehicleBefore: undefined,
} satisfies Partial<ListingState>

/** Ends all loading indicators. */
export const loaded = { loading: false, loadingFirstProductCells: false }

/** What the filters show: the choice that is not yet applied, else what the listing is filtered by. */
export const filterChoice = (state: ListingState): FilterChoice =>
  state.draft ?? {
    request: state.lastFilteredProductsRequestEndpoint ?? state.lastProductsRequestEndpoint,
    filters: state.filters,
    totalFilteredProducts: state.totalFilteredProducts,
    selectedSortBy: state.selectedSortBy,
  }

export const initialState = (selectedSortBy?: string): ListingState => ({
  ...emptyListing,
  type: 'hotsite',
  canShowProductList: true,
  hotsiteArray: [],
  subcategories: [],
  isSellerPage: false,
  emojiSearch: false,
  tag: '',
  productListExists: false,
  totalProducts: 0,
  adsIds: [],
  selectedSortBy,
  filters: [],
  primeChecked: false,
  oneDayDeliveryChecked: false,
  showPrimeSwitch: true,
  garageFilterApplied: false,
})

/** The order that a listing starts in: the one its deep link asks for, else the configured one. */
export const getCurrentSortBy = (configs: HotsiteConfigs, deepLink?: ScreenProperties['deepLink']) =>
  getSortByV2Keys().find((key) => key === deepLink?.queryParams?.ordenacao) ??
  getV2SortByKeyWithV1Key(configs.productListSortBy)
