import { FlatList, type StyleProp, type ViewStyle } from 'react-native'
import type { ProductCellRecord } from '../../../core/api'
import { ProductTile } from '../../parts/ProductTile'

/** Product tiles side by side, each drawn when it scrolls into view. */
export function TileStrip({ cells, productImageSize, onPress, style }: TileStripProps) {
  return (
    <FlatList
      horizontal
      data={cells}
      keyExtractor={({ prodId }, index) => `${prodId}-${index}`}
      renderItem={({ item, index }) => (
        <ProductTile
          {...item}
          imageSize={productImageSize}
          isLast={index === cells.length - 1}
          onPress={() => onPress(item, index)}
        />
      )}
      showsHorizontalScrollIndicator={false}
      style={style}
    />
  )
}
export type TileStripProps = {
  cells: ProductCellRecord[]
  productImageSize: number
  onPress: (cell: ProductCellRecord, index: number) => void
  style?: StyleProp<ViewStyle>
}
