import type { ReactNode } from 'react'
import { QUERY_STATUS } from '../../bff/vocabulary'
import { tellSaved } from '../../shell/tellSaved'
import { SwipeableLineRow } from '../../views/lines/SwipeableLineRow'
import type { BffProductPayload } from './linePayload'
import { notifyProductRemoved } from './notifyProductRemoved'
import { useLineAction } from './useLineAction'

/** A line that can be dragged aside, to save its product for later or to remove it; faded while that happens. */
export function BffSwipeableLine({ line, stock, index, children }: BffSwipeableLineProps) {
  const { id: lineId, sku, storeId, name, productId, pricing, image } = line
  // The shell identifies sold-out products without their store.
  const onDone = () => notifyProductRemoved({ sku, storeId: stock ? storeId : undefined })
  const [favourite, favouriting] = useLineAction('FAVORITE_PRODUCT', {
    onDone() {
      onDone()
      tellSaved(productId, sku)
    },
  })
  const [remove, removing] = useLineAction('REMOVE_PRODUCT', { onDone })
  const isLeaving = [favouriting, removing].some(({ status }) => status === QUERY_STATUS.LOADING)
  return (
    <SwipeableLineRow
      index={index}
      onFavorite={() =>
        favourite({ lineId, productSku: sku, name, productId, stock, price: pricing?.to, image })
      }
      onRemove={() => remove({ lineId })}
      isWaiting={isLeaving}
    >
      {children}
    </SwipeableLineRow>
  )
}
type BffSwipeableLineProps = {
  line: BffProductPayload
  /** Whether the product is in stock. */
  stock: boolean
  index: number
  children: ReactNode
}
