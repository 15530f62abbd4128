/*
 * Wraps one line in a row that can be swiped and chooses its content: a placeholder, the sold-out
 * cell or the buyable one. Changes from the swipe buttons and from the content run through the
 * same `wait`, so that one waiting state covers the whole row.
 */
import type { BasketProductLineProps, LineService } from './BasketLineView'
import { BasketLineContent } from './BasketLineContent'
import { ProductLinePlaceholder } from './ProductLinePlaceholder'
import { SwipeableLineRow } from './SwipeableLineRow'
import { UnavailableProductCell } from './UnavailableProductCell'
import { useSteps } from './useSteps'

/** A line of the cart: loading, sold out or to be bought. */
export function BasketProductLine(line: BasketProductLineProps) {
  const { lineId, productSku, index, isLoading } = line
  const [isWaiting, wait] = useSteps()
  // These replace the callbacks of the same names, so they have to be spread after `line`. The
  // basket's callback has already run when `wait` gets its result.
  const actions = {
    onChangeQuantity: (id: string) => (quantity: number) => wait(line.onChangeQuantity(id)(quantity)),
    onRemove: (id: string) => wait(line.onRemove(id)),
    onRemoveService: (id: string) => (service: LineService) => wait(line.onRemoveService(id)(service)),
    onFavorite: (id: string, sku: string) => wait(line.onFavorite(id, sku)),
  }
  // A quantity of 0 is the one sign of a sold-out product.
  const Line = line.quantity === 0 ? UnavailableProductCell : BasketLineContent
  return (
    <SwipeableLineRow
      index={index}
      onRemove={() => void actions.onRemove(lineId)}
      onFavorite={() => void actions.onFavorite(lineId, productSku)}
      isWaiting={isWaiting && !isLoading}
    >
      {isLoading ? <ProductLinePlaceholder /> : <Line {...line} {...actions} />}
    </SwipeableLineRow>
  )
}
