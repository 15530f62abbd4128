import type { ProductCellRecord } from '../../../core/api'

/** What each brand's layout of a product row receives. */
export type RowProps = {
  product: ProductCellRecord
  /** The row's place in its list. */
  index?: number
  /** Lines of the name. */
  numberOfLines: number
}
