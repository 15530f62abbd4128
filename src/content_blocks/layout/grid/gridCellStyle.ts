import type { ViewStyle } from 'react-native'

export type CellStyle = Pick<ViewStyle, 'marginRight' | 'marginBottom'> & {
  marginLeft: number
  marginTop: number
  width?: number
}

/** The box of a grid's cell: spaces lie only between cells, and the columns share what they take. */
export function gridCellStyle(
  columnWidth: number,
  columns: number,
  base: CellStyle,
  index: number,
): CellStyle {
  const { marginLeft: gap, marginTop } = base
  if (columns === 1) {
    return {
      ...base,
      width: columnWidth - 2 * gap,
      marginLeft: gap,
      marginRight: gap,
      marginTop: index ? marginTop : 0,
    }
  }
  if (columns > 4) return { ...base, width: columnWidth }
  return {
    ...base,
    width: columnWidth - (gap * (columns - 1)) / columns,
    marginLeft: index % columns ? gap : 0,
    marginTop: index < columns ? 0 : marginTop,
  }
}
