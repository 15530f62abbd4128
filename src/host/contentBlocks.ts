import { DiscountFlag, FilterButton, ProductListCell, ProductsGrid } from '../content_blocks'
import type { BlockLoaders } from '../content_engine'

/** The blocks of published pages, by the names under which pages and other blocks reach them. */
export const contentBlocks: BlockLoaders = {
  DiscountFlag: () => DiscountFlag,
  FilterButton: () => FilterButton,
  ProductListCell: () => ProductListCell,
  ProductsGrid: () => ProductsGrid,
}
