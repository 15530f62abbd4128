import { storeOffers } from '../catalogue/offers'
import type { Product } from '../catalogue/products'
import { isGoneFromShelves } from '../catalogue/traits'

/** Whether a store has a SKU on its shelves: each lacks a quarter of what the chain sells. */
export const isOnShelf = (storeId: string, sku: string) => (Number(sku) + Number(storeId)) % 4 !== 0

/** What a store asks for a product; none where it doesn't have it. */
export const offerIn = (storeId: string, product: Product) =>
  storeOffers(product).find(({ variation }) => isOnShelf(storeId, variation.sku))

/** Of what has just been taken from the shelves nothing is left, though the store's list still shows it. */
export const isLeftInStore = (product: Product) => !isGoneFromShelves(product)
