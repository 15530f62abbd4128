import type { ReactNode } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'

/** Cells in rows of a number of columns. */
export function Rows({ columns, style, children }: RowsProps) {
  const starts = children.map((_cell, index) => index).filter((index) => index % columns === 0)
  return starts.map((start) => (
    <View key={start} style={[row, style]}>
      {children.slice(start, start + columns)}
    </View>
  ))
}
type RowsProps = { columns: number; style?: StyleProp<ViewStyle>; children: ReactNode[] }

const row: ViewStyle = { flexDirection: 'row' }
