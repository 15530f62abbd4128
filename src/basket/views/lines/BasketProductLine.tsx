import type { BasketLineView, LineService, ModalProps } from './BasketLineView'
import { BasketLineContent } from './BasketLineContent'
import { ProductLinePlaceholder } from './ProductLinePlaceholder'
import { SwipeableLineRow } from './SwipeableLineRow'
import { UnavailableProductCell } from './UnavailableProductCell'

/** A line of the cart: loading, sold out or to be bought. */
export function BasketProductLine(line: BasketProductLineProps) {
  const { lineId, productSku, index, enableSwipe, enableBounceAnimation, onRemove, onFavorite } = line
  const Line = line.quantity === 0 ? UnavailableProductCell : BasketLineContent
  return (
    <SwipeableLineRow
      index={index}
      onRemove={() => onRemove(lineId)}
      onFavorite={() => onFavorite(lineId, productSku)}
      enableSwipe={enableSwipe}
      enableBounceAnimation={enableBounceAnimation}
    >
      {line.isLoading ? <ProductLinePlaceholder /> : <Line {...line} />}
    </SwipeableLineRow>
  )
}
export type BasketProductLineProps = BasketLineView & LineActions & { index: number; onClick?: () => void }

/** What all lines of a cart share. */
export type LineActions = {
  isLoading?: boolean
  isPickUpInStore?: boolean
  enableSoldAndDeliveredBy?: boolean
  enableProgressiveDiscount?: boolean
  enableProductDiff?: boolean
  isLogged?: boolean
  enableSwipe?: boolean
  enableBounceAnimation?: boolean
  modalProps: ModalProps
  onChangeQuantity: (lineId: string) => (quantity: number) => void
  onRemove: (lineId: string) => void
  onRemoveService: (lineId: string) => (service: LineService) => void
  onFavorite: (lineId: string, productSku: string) => void
}
