/*
 * Lays cells out as tiles, two to a row, and reports a press with the cell and its index.
 */
import { View, type ViewStyle } from 'react-native'
import type { ProductCellRecord } from '../../../core/api'
import { screenWidth } from '../../../platform/screenSize'
import { placeholderId, ProductTile } from '../../parts/ProductTile'

/** Product tiles in two columns; an odd last one has an empty place beside it. */
export function TilePairs({ cells, onPress }: PressableCells) {
  // Five cells become six tiles. The placeholder goes into a copy, so the caller's array stays as
  // it was.
  const tiles = cells.length % 2 ? [...cells, { prodId: placeholderId, name: '', price: '' }] : cells
  return (
    <View style={grid}>
      {tiles.map((cell, index) => (
        <View
          key={`${cell.prodId}-${index}`}
          style={[half, index % 2 ? { paddingLeft: 0.25 } : { paddingRight: 0.25 }]}
        >
          <ProductTile {...cell} imageSize={screenWidth() / 2 - 30} onPress={() => onPress(cell, index)} />
        </View>
      ))}
    </View>
  )
}
export type PressableCells = {
  cells: ProductCellRecord[]
  onPress: (cell: ProductCellRecord, index: number) => void
}

/**
 * The gap between rows equals the one between columns, where each half gives 0.25 on its inner
 * side.
 */
const grid: ViewStyle = { flexDirection: 'row', flexWrap: 'wrap', margin: 8, rowGap: 0.5 }
const half: ViewStyle = { width: '50%' }
