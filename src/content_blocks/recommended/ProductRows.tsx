import { View } from 'react-native'
import type { ProductCellRecord } from '../../core/api'
import { ProductCell } from '../products/brand_cell/ProductCell'

/** Products below one another. */
export const ProductRows = ({ cells, onPress, margin, numberOfLines }: ProductRowsProps) => (
  <View style={{ marginHorizontal: margin }}>
    {cells.map((cell, index) => (
      <ProductCell
        key={`${cell.prodId}-${index}`}
        product={cell}
        index={index}
        numberOfLines={numberOfLines}
        onPress={() => onPress(cell, index)}
      />
    ))}
  </View>
)
type ProductRowsProps = {
  /** Between the rows and the edges of their place. */
  margin?: number
  /** Of the names. */
  numberOfLines?: number
  cells: ProductCellRecord[]
  onPress: (cell: ProductCellRecord, index: number) => void
}
