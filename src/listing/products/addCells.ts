import type { ProductCellRecord } from '../../core/api'
import type { HotsitePage } from '../state/HotsitePage'
import type { ListingRun } from './nextPage'

/** Adds a page of products to the listing. */
export function addCells(hotsite: HotsitePage, run: ListingRun) {
  let shown: ProductCellRecord[] = []
  return {
    /** The listing with the page at its end. */
    after(cells: ProductCellRecord[]) {
      shown = cells
      return [...hotsite.state.productCells, ...cells]
    },
    /** Replaces the page in the listing once late products have joined it. */
    complete(cells: ProductCellRecord[]) {
      const { productCells } = hotsite.state
      const start = productCells.indexOf(shown[0]!)
      if (start < 0) return
      const rest = productCells.slice(start + shown.length)
      shown = cells
      run.write({ productCells: [...productCells.slice(0, start), ...cells, ...rest] })
    },
  }
}
