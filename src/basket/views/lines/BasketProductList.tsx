import { View, type ViewStyle } from 'react-native'
import type { BrandKey } from '../../../core/brand'
import { openProductPage } from '../../navigation/openers'
import type { BasketLineView } from './BasketLineView'
import { BasketProductLine, type LineActions } from './BasketProductLine'
import { ProductLinePlaceholder } from './ProductLinePlaceholder'

/** The lines of the cart. */
export const BasketProductList = ({ lines, brand, ...actions }: BasketProductListProps) =>
  lines.map((line, index) => (
    <BasketProductLine
      key={line.lineId}
      {...actions}
      {...line}
      index={index}
      onClick={() => openProductPage(brand, line.productId)}
    />
  ))
export type BasketProductListProps = LineActions & { lines: BasketLineView[]; brand: BrandKey }

/** As many lines as the cart had, or one, until its lines are known. */
export const LoadingProductList = ({ count }: { count: number }) =>
  Array.from({ length: count || 1 }, (_line, place) => (
    <View key={place} style={apart}>
      <ProductLinePlaceholder />
    </View>
  ))

const apart: ViewStyle = { marginBottom: 10 }
