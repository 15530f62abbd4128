/*
 * Types alone: the listing state that the tracking functions read. Nearly each field is optional,
 * so a reader must cope with its absence.
 */
import type { SearchFilter } from '../listing_rules'

export type TrackedProduct = {
  prodId?: string
  productSku?: string
  name?: string
  price?: string
  categorySlug?: string
}
/**
 * Replaces the options of a listing filter by the little that analytics reads of them.
 */
type TrackedFilter = Omit<SearchFilter, 'options'> & {
  title?: string
  options?: { value?: string; filtered?: boolean }[]
}

/** What analytics reads of a listing screen's state. */
export type TrackedScreen = {
  type?: string
  deepLink?: { path?: string; url?: string; queryParams?: Record<string, string> }
  slugResult?: { type?: string; url?: string; breadcrumb?: { id?: string; name?: string }[] }
  searchTerm?: string
  /**
   * May be a text such as '12'; `getGACustomSearch` parses it.
   */
  totalProducts?: number | string
  productCells?: TrackedProduct[]
  primeChecked?: boolean
  oneDayDeliveryChecked?: boolean
  selectedSortBy?: string
  filters?: TrackedFilter[]
  content?: { suggestions?: { term?: string; used?: boolean | number }[] }
}
