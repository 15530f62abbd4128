import { isTrue } from '../../../content_engine'
import type { ProductCellRecord } from '../../../core/api'

/** The first products that can be bought. */
export const productQueue = (cells: ProductCellRecord[], limit = 3) =>
  cells.filter(({ stock }) => isTrue(stock)).slice(0, limit)
