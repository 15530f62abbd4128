import { getQuantityOptions } from '../../views/lines/quantityOptions'
import type { BasketConfig } from '../../config/BasketConfig'
import { createLineFreightTimeMessage } from '../../delivery_time/lineMessage'
import { PRODUCT_COMPONENT_TAGS } from '../../bff/vocabulary'
import type { BffProductPayload } from './linePayload'

const { PRIME, PRESALE, PICK_UP_IN_STORE } = PRODUCT_COMPONENT_TAGS

/** The props of a line's components, from the back end's description. */
export function lineViewOf(line: BffProductPayload, config: BasketConfig) {
  const tags = line.tags ?? []
  const { from, to } = line.pricing ?? {}
  const computedText = createLineFreightTimeMessage({ tags, delivery: line.delivery })
  // The back end's own wording is used if enabled, but only where the line has a delivery time at all.
  const usesBackEndText = computedText && config.enableNewTextFreightMessage
  return {
    lineId: line.id ?? '',
    productSku: line.sku ?? '',
    productName: line.name ?? '',
    image: line.image ?? '',
    productDiffs: line.productDiffs ?? [],
    condition: line.condition ?? '',
    quantity: line.quantity ?? 0,
    quantityOptions: getQuantityOptions(line.maxQuantity ?? 0),
    salesPrice: to,
    originalPrice: from,
    isPrime: tags.includes(PRIME),
    isPresale: tags.includes(PRESALE),
    isPickUpInStore: tags.includes(PICK_UP_IN_STORE),
    freightTimeMessage: (usesBackEndText && line.delivery?.deliveryText) || computedText,
    enableProductDiff: config.enableProductDiff ?? false,
  }
}
