import { fieldsOf, listOf, readNumber, readText, readTexts } from '../../../core/answers'
import type { LineDelivery } from '../../delivery_time/lineMessage'
import { named } from '../../bff/vocabulary'

export const PRODUCT_BFF_COMPONENT_BEHAVIOURS = named('VISIBLE', 'OUT_OF_STOCK', 'WITH_SERVICES', 'LOADING')

/** What the back end says about a line. Any of it may be missing or null. */
export type BffProductPayload = {
  id?: string
  sku?: string
  storeId?: string
  productId?: string
  name?: string
  image?: string
  /** May contain `PRODUCT_COMPONENT_TAGS`. */
  tags?: string[] | null
  /** May contain `PRODUCT_COMPONENT_ACTIONS`. */
  actions?: string[] | null
  productDiffs?: { type: string; value: string }[] | null
  condition?: string
  productDeepLink?: string
  /** The line's former and current price, in reais. */
  pricing?: { from?: number; to?: number } | null
  quantity?: number
  maxQuantity?: number | null
  availableServices?: BffLineService[] | null
  delivery?: LineDelivery | null
}

/** A warranty or service available for the line. */
export type BffLineService = { id: string; optionId?: string; price?: number; selected?: boolean }

export const readLine = fieldsOf<BffProductPayload>({
  id: readText,
  sku: readText,
  storeId: readText,
  productId: readText,
  name: readText,
  image: readText,
  tags: readTexts,
  actions: readTexts,
  productDiffs: listOf({ type: readText, value: readText }),
  condition: readText,
  productDeepLink: readText,
  pricing: fieldsOf({ from: readNumber, to: readNumber }),
  quantity: readNumber,
  maxQuantity: readNumber,
  availableServices: listOf<BffLineService>({ id: readText, optionId: readText, price: readNumber }, 'id'),
  delivery: fieldsOf<LineDelivery>({
    deliveryText: readText,
    tags: readTexts,
    launchingAt: readText,
    businessDaysToDelivery: readNumber,
    hoursToDelivery: readNumber,
  }),
})
