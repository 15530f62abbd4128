import type { ProductCellRecord } from '../core/api'

/** A saved product. */
export type WishlistItem = Omit<ProductCellRecord, 'sku'> & {
  /** The variation that was saved. */
  sku?: { id?: string; diff?: string }
  /** Per cent. */
  favoriteDiscount?: number
}

/** The id that identifies a product in the list. */
export const skuOf = ({ sku, productSku = '' }: WishlistItem) => sku?.id ?? productSku
