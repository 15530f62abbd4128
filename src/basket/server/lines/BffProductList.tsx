import type { BffComponent } from '../../bff/protocol'
import { childrenOf } from '../../bff/readers'
import { ProductLinePlaceholder } from '../../views/lines/ProductLinePlaceholder'
import { Readable } from '../Readable'
import { BffOutOfStockLineCell } from './BffOutOfStockLineCell'
import { BffProductLine } from './BffProductLine'
import { BffSwipeableLine } from './BffSwipeableLine'
import { PRODUCT_BFF_COMPONENT_BEHAVIOURS, readLine } from './linePayload'

const { VISIBLE, WITH_SERVICES, OUT_OF_STOCK } = PRODUCT_BFF_COMPONENT_BEHAVIOURS

/** The basket's lines, in the back end's order. */
export const BffProductList = (productList: BffComponent) =>
  childrenOf(productList).map(({ behaviour, payload }, index) => {
    const line = readLine(payload)
    const stock = behaviour === VISIBLE || behaviour === WITH_SERVICES
    const Line = stock ? BffProductLine : BffOutOfStockLineCell
    if (!stock && behaviour !== OUT_OF_STOCK) return <ProductLinePlaceholder key={line.id ?? index} />
    return (
      <BffSwipeableLine key={line.id ?? index} line={line} stock={stock} index={index}>
        <Readable name="produto" described={payload} instead={<ProductLinePlaceholder />}>
          <Line line={line} index={index} />
        </Readable>
      </BffSwipeableLine>
    )
  })
