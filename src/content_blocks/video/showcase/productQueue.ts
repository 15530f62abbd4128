import { isTrue } from '../../../content_engine'
import type { ProductCellRecord } from '../../../core/api'

/** The first three products that can be bought. */
export const productQueue = (cells: ProductCellRecord[]) =>
  cells.filter(({ stock }) => isTrue(stock)).slice(0, 3)
