import type { OfferRecord, Variations } from '../../../offers'
import type { Breadcrumb } from '../../product/categories'
import type { PageRecord } from '../../product/formatPage'
import type { ProductRecord } from '../../product/formatProduct'
import type { StoreEntry } from './storeRecord'

type ById<Entry> = Readonly<Partial<Record<string, Entry>>>

/** The store's data that rules read: pages by type and product id, stores by store key, all others by product id. */
export type PageEntities = {
  readonly pages?: ById<PageRecord>
  readonly products?: ById<ProductRecord>
  /** The product's place on the site. */
  readonly velkor?: ById<{ readonly result?: { readonly breadcrumb?: Breadcrumb } }>
  readonly selectedVars?: ById<Variations>
  /** Whether there are used offers, too. */
  readonly hasUsed?: ById<boolean>
  readonly offers?: ById<readonly OfferRecord[]>
  readonly mainOffer?: ById<string>
  readonly pickUpStoreOffers?: ById<{ readonly result?: readonly OfferRecord[] }>
  readonly pickUpStoreMainOffer?: ById<string>
  readonly store?: ById<StoreEntry>
}
