import { View } from 'react-native'
import { drawPublished, type PublishedItem, type PublishedPage } from '../../../content_engine'
import { gridCellStyle, type CellStyle } from './gridCellStyle'

/** A published block in its place of a grid; one that shows nothing leaves no gap. */
export function GridCell({ item, style, cells }: GridCellProps) {
  if (item?.type === 'zemba-content') return <Stack items={item.children} cells={cells} />
  const block = item && drawPublished(item, { ...cells.page, width: style.width })
  return block && <View style={style}>{block}</View>
}
type GridCellProps = { item?: PublishedItem | null; style: CellStyle; cells: GridCells }

/** What the cells of a grid share. */
type GridCells = {
  page: PublishedPage
  columnWidth: number
  /** The space between cells, before their places are known. */
  base: CellStyle
}

/** Cells of their own, one below another. */
function Stack({ items = [], cells }: { items?: PublishedItem[]; cells: GridCells }) {
  return (
    <View>
      {items.map((child, index) => (
        <GridCell
          key={`${child?._id}${index}`}
          item={child}
          style={gridCellStyle(cells.columnWidth, 1, cells.base, index)}
          cells={cells}
        />
      ))}
    </View>
  )
}
