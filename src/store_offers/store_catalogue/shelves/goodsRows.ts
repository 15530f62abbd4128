import type { StoreError, StoreProduct, StoreShelf } from '../state/records'

export type GoodsRow =
  | { type: 'shelf'; shelf: StoreShelf; position: number }
  | { type: 'search' }
  | { type: 'product'; product: StoreProduct }
  | { type: 'nothing' }
  | { type: 'failure'; error: StoreError }

type Goods = {
  shelves?: StoreShelf[]
  products: StoreProduct[]
  status: 'loading' | 'failed' | 'ready'
  /** Why there is no list at all. */
  error?: StoreError
  isSearch: boolean
}

/** The rows of a store's list, from its shelves down. */
export function goodsRows({ shelves, products, status, error, isSearch }: Goods): GoodsRow[] {
  if (error) return [{ type: 'failure', error }]
  return [
    ...(shelves ?? [])
      .filter((shelf) => shelf.products?.length)
      .map((shelf, index): GoodsRow => ({ type: 'shelf', shelf, position: index + 1 })),
    { type: 'search' },
    ...products.map((product): GoodsRow => ({ type: 'product', product })),
    ...(isSearch && !products.length ? withoutFinds[status] : []),
  ]
}

const withoutFinds: Record<Goods['status'], GoodsRow[]> = {
  loading: [],
  failed: [{ type: 'failure', error: {} }],
  ready: [{ type: 'nothing' }],
}

/** Keys that stay the same when the list grows. */
export function keyOfRow(row: GoodsRow, index: number) {
  if (row.type === 'shelf') return `shelf ${row.position}`
  return row.type === 'product' ? `${row.product.sku} ${index}` : row.type
}
