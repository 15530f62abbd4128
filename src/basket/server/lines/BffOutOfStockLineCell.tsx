import { useRunningConfig } from '../../session/queryCache'
import { useBffAction } from '../../session/useBffAction'
import { BFF_SCREENS, PRODUCT_COMPONENT_ACTIONS, QUERY_STATUS } from '../../bff/vocabulary'
import { tellSaved } from '../../shell/tellSaved'
import { UnavailableProductCell } from '../../views/lines/UnavailableProductCell'
import type { BffProductPayload } from './linePayload'
import { lineViewOf } from './lineView'

/** A line whose product is sold out. */
export function BffOutOfStockLineCell({ line, index }: { line: BffProductPayload; index: number }) {
  const [favourite, favouriting] = useBffAction(BFF_SCREENS.BASKET, 'FAVORITE_PRODUCT', {
    onSuccess: () => tellSaved(line.productId, line.sku),
  })
  const [remove, removing] = useBffAction(BFF_SCREENS.BASKET, 'REMOVE_PRODUCT')
  return (
    <UnavailableProductCell
      {...lineViewOf(line, useRunningConfig())}
      index={index}
      isLogged={line.actions?.includes(PRODUCT_COMPONENT_ACTIONS.FAVORITE_PRODUCT)}
      isFavoriting={favouriting.status === QUERY_STATUS.LOADING}
      isRemoving={removing.status === QUERY_STATUS.LOADING}
      onFavorite={(lineId, productSku) => favourite({ lineId, productSku })}
      onRemove={(lineId) => remove({ lineId })}
    />
  )
}
