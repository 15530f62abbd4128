import type { OfferRecord } from '../prices/offerRecord'
import type { StoreEntry } from '../sellers/stores'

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

/** The offers by product id, and the stores by store key. */
export type PageEntities = {
  readonly offers?: ById<readonly OfferRecord[]>
  readonly mainOffer?: ById<string>
  readonly pickUpStoreOffers?: ById<{ readonly result?: readonly OfferRecord[] }>
  readonly pickUpStoreMainOffer?: ById<string>
  readonly store?: ById<StoreEntry>
}
