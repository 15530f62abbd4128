import type { Product } from '../catalogue/products'
import { isGoneFromShelves } from '../catalogue/traits'

/** Whether a store has a SKU on its shelves: each lacks a quarter of what is sold. */
export const isOnShelf = (storeId: string, sku: string) => (Number(sku) + Number(storeId)) % 4 !== 0

/** What of a product lies on a store's shelves; nothing where the store is out of it. */
export const variationIn = (storeId: string, { variations }: Product) =>
  variations.find(({ sku, stock }) => stock > 0 && isOnShelf(storeId, sku))

/** Of what has just been taken from the shelves nothing is left, though the store's list still shows it. */
export const isLeftInStore = (product: Product) => !isGoneFromShelves(product)
