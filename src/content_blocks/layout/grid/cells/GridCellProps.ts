/*
 * The props that a cell of the grid draws from, shared by all kinds.
 */
import type { PublishedItem } from '../../../../content_engine'
import type { GridPage } from '../GridPage'
import type { CellStyle } from '../gridCellStyle'

export type GridCellProps = { item: PublishedItem; index: number; style: CellStyle; page: GridPage }
