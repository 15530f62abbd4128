import { FlatList, type FlatListProps } from 'react-native'
import type { ProductCellRecord } from '../../../core/api'
import { screenWidth } from '../../../platform/screenSize'
import { ProductTile } from '../../parts/ProductTile'

/** The side of a picture where two and a half products fit on the screen. */
export const tileSize = () => screenWidth() / 2.5 - 30

/** How high a strip with pictures of this size is: its place is kept while its products are on their way. */
export const stripHeight = (productImageSize: number) => productImageSize + 149

/** Product tiles side by side, each drawn when it scrolls into view. */
export function TileStrip({ cells, productImageSize, onPress, ...list }: TileStripProps) {
  return (
    <FlatList
      {...list}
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
    />
  )
}
export type TileStripProps = Pick<FlatListProps<ProductCellRecord>, 'style' | 'contentContainerStyle'> & {
  cells: ProductCellRecord[]
  productImageSize: number
  onPress: (cell: ProductCellRecord, index: number) => void
}
