import type { BlockProps, PublishedItem } from '../../../content_engine'
import type { CellStyle } from './gridCellStyle'
import type { GridModel } from './toZembaGridModel'

/** What the cells of a grid share. */
export type GridPage = Pick<BlockProps, 'configs' | 'theme' | 'preferredPaymentOption'> & {
  model: GridModel
  columnWidth: number
  /** The space between cells, before their places are known. */
  base: CellStyle
  spacing: number
  press: NonNullable<BlockProps['onPress']>
}

export type GridCellProps = { item: PublishedItem; style: CellStyle; page: GridPage }
