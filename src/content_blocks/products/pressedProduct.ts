import { productIdOf, type PublishedItem } from '../../content_engine'
import type { ProductCellRecord } from '../../core/api'
import { extraParams } from '../../core/links'

/** A pressed product as a page opens it, with the campaign of the published item that it stands for: the last that names it. */
export const pressedProduct = (cell: ProductCellRecord, items: PublishedItem[]): PublishedItem => ({
  ...cell,
  ...extraParams(items.findLast((item) => productIdOf(item) === cell.prodId)),
  type: 'product',
})
