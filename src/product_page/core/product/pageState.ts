import type { OfferRecord } from '../prices/offerRecord'
import type { StoreEntry } from '../sellers/stores'
import type { Breadcrumb } from './categories'
import type { PageRecord } from './formatPage'
import type { ProductRecord } from './formatProduct'
import type { Variations } from '../skus/formatSkus'

/** The page's cookies by name, as texts. */
export type Cookies = Readonly<Partial<Record<string, string>>>

/** The parts of the page's state that its rules read. */
export type PageSession = {
  readonly cookies?: Cookies
  readonly customer?: { readonly coordinates?: { readonly latitude: number; readonly longitude: number } }
  readonly experiments?: Readonly<Partial<Record<string, string>>>
}

export type PageLocation = {
  readonly pathname?: string
  readonly query?: Readonly<Partial<Record<string, string>>>
}

type ById<Entry> = Readonly<Partial<Record<string, Entry>>>

/** What the back ends said: pages by type and product id, stores by store key, all else by product id. */
export type PageEntities = {
  readonly pages?: ById<PageRecord>
  readonly products?: ById<ProductRecord>
  /** What lies at the product's place on the site. */
  readonly velkor?: ById<{ readonly result?: { readonly breadcrumb?: Breadcrumb } }>
  readonly selectedVars?: ById<Variations>
  /** Whether used ones are sold too. */
  readonly hasUsed?: boolean
  readonly offers?: ById<readonly OfferRecord[]>
  readonly mainOffer?: ById<string>
  readonly pickUpStoreOffers?: ById<{ readonly result?: readonly OfferRecord[] }>
  readonly pickUpStoreMainOffer?: ById<string>
  readonly store?: ById<StoreEntry>
}
