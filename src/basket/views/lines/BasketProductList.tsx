/*
 * Turns the cart's lines into rows, handing each the shared actions, its index and a press that
 * opens its product page.
 */
import type { BrandKey } from '../../../core/brand'
import { openProductPage } from '../../navigation/openers'
import type { BasketLineView, LineActions } from './BasketLineView'
import { BasketProductLine } from './BasketProductLine'
import { ProductLinePlaceholder } from './ProductLinePlaceholder'

/** The lines of the cart. */
export function BasketProductList({ lines, brand, ...actions }: BasketProductListProps) {
  // The single placeholder stands in while no line is known. On a reload the known lines stay, and
  // each shows its own placeholder.
  if (actions.isLoading && !lines.length) return <ProductLinePlaceholder />
  // The key is the line's id and not its index, so that a row's waiting state stays with its line
  // when one above is removed.
  return lines.map((line, index) => (
    <BasketProductLine
      key={line.lineId}
      {...actions}
      {...line}
      index={index}
      onClick={() => openProductPage(brand, line.productId)}
    />
  ))
}
export type BasketProductListProps = LineActions & { lines: BasketLineView[]; brand: BrandKey }
