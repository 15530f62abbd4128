import type { ComponentType } from 'react'
import { BffDeliveryBlock } from '../blocks/delivery/BffDeliveryBlock'
import { BffProductList } from '../blocks/lines/BffProductList'
import { SummaryBlock } from '../blocks/summary/SummaryBlock'
import type { BffComponent } from '../session/protocol'

/** What draws each section of the basket, by the kind of its component. A block looks its variant up by `behaviour`. */
export const blocks: Partial<Record<string, ComponentType<BffComponent>>> = {
  delivery: BffDeliveryBlock,
  'product-list': BffProductList,
  summary: SummaryBlock,
}
