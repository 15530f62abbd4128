import type { Cart, CartLine, NearbyStore, StoreError } from '../../../core/api'

export type { Cart, CartLine, NearbyStore, StoreError }

/** Near which place stores are sought. */
export type SourceLocation = {
  /** How it was chosen: "SEARCH_CEP", "GPS", "CUSTOMER_ADDRESS", or the type of the store that it came with. */
  type: string
  text?: string
  cep?: string
  latitude?: number
  longitude?: number
  addressId?: string
}

/** How products reach the customer. */
export type StoreType = {
  id: string
  name: string
  contract: string
  /** The way of delivery that the basket begins with. */
  freightOptionId: string
}

export type StoreCategory = { id: string; name: string; image?: string }

/** What answers of the catalogue say besides their content. Without either nothing was asked. */
export type Outcome = {
  success?: boolean
  /** With `isEmpty` there is nothing here; else the same may work later. */
  error?: StoreError
}
export type StoresPage = Outcome & { stores?: NearbyStore[]; categories?: StoreCategory[] }

/** A product as a store sells it. */
export type StoreProduct = {
  id: string
  sku: string
  name?: string
  image?: string
  /** None where the store doesn't have it. Prices come as texts: "1.299,00". */
  pricing?: { value: string }
  discount?: { priceWithoutDiscount?: string; rate?: number | string }
}
export type StoreShelf = {
  title?: string
  tag?: string
  link?: string
  linkTitle?: string
  cardTextType?: string
  cardBackgroundColor?: string
  products?: StoreProduct[]
}
export type StoreCatalogPage = Outcome & { shelves?: StoreShelf[]; products?: StoreProduct[] }

/** The store that was opened last. */
export type SectionData = {
  sellerId?: string
  sellerStoreId: string
  /** "DD/MM/YYYY HH:mm:ss" */
  date: string
  /** Whose visit it was; a visitor's is everybody's. */
  customerId?: string
}
