import type { Product } from '../catalogue/products'
import { isGoneFromShelves } from '../catalogue/traits'

/** Whether a store stocks a SKU. Each store lacks a quarter of all. */
export const isOnShelf = (storeId: string, sku: string) => (Number(sku) + Number(storeId)) % 4 !== 0

/** The first variation of a product that a store has in stock; undefined if there is none. */
export const variationIn = (storeId: string, { variations }: Product) =>
  variations.find(({ sku, stock }) => stock > 0 && isOnShelf(storeId, sku))

/** False for products that have just sold out, though the store's list still shows them. */
export const isLeftInStore = (product: Product) => !isGoneFromShelves(product)
