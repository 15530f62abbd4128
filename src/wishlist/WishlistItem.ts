import type { ProductCellRecord } from '../core/api'

/** A saved product. */
export type WishlistItem = Omit<ProductCellRecord, 'sku'> & {
  /** The variation that was saved. */
  sku?: { id?: string; diff?: string }
  /** Per cent. */
  favoriteDiscount?: number
}

/** What the list knows a product by. */
export const skuOf = ({ sku, productSku = '' }: WishlistItem) => sku?.id ?? productSku
