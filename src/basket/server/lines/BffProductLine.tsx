import { QUERY_STATUS } from '../../bff/vocabulary'
import { openDeepLink } from '../../navigation/openers'
import { useRunningConfig } from '../../session/queryCache'
import { modalProps } from '../../store/modalProps'
import { BasketProductCell } from '../../views/lines/BasketProductCell'
import { LineFoot } from '../../views/lines/LineFoot'
import { LinePrice } from '../../views/lines/LinePrice'
import { QuantityPicker } from '../../views/lines/QuantityPicker'
import { WaitingCover } from '../WaitingCover'
import { BffLineServices } from './BffLineServices'
import type { BffProductPayload } from './linePayload'
import { lineViewOf } from './lineView'
import { notifyProductRemoved } from './notifyProductRemoved'
import { useLineAction } from './useLineAction'

/** A line that can be bought. */
export function BffProductLine({ line, index }: { line: BffProductPayload; index: number }) {
  const { id: lineId, sku, productDeepLink } = line
  const services = line.availableServices ?? []
  const view = lineViewOf(line, useRunningConfig())
  const [change, changing] = useLineAction('CHANGE_QUANTITY')
  const [remove] = useLineAction('REMOVE_PRODUCT', {
    onDone() {
      modalProps.hideModal()
      notifyProductRemoved(line)
    },
  })
  return (
    <BasketProductCell
      {...view}
      productType="PHYSICAL"
      index={index}
      onClick={() => void openDeepLink(productDeepLink ?? '')}
    >
      <LineFoot>
        <QuantityPicker
          {...view}
          {...modalProps}
          isChangingQuantity={changing.status === QUERY_STATUS.LOADING}
          onChangeQuantity={(quantity) => change({ lineId, quantity })}
          onRemoveProduct={() => remove({ lineId })}
          waiting={<WaitingCover />}
        />
        <LinePrice {...view} enableProgressiveDiscount />
      </LineFoot>
      {services.length > 0 && (
        <BffLineServices
          services={services}
          lineId={lineId}
          productSku={sku}
          productName={view.productName}
        />
      )}
    </BasketProductCell>
  )
}
