import { OfferManager, type OfferRecord } from '../../offers'
import type { ProductConfiguration } from '../config/productConfiguration'
import { isPromotional } from '../product/promotions'
import type { PageQuery } from '../product/visit'

/** The prices for visitors from a partner's link, the cheapest first; undefined for others, or without a discount. */
export function promotionalPrices(offer: OfferRecord, query: PageQuery, configuration: ProductConfiguration) {
  const prices = new OfferManager({ offer, configuration }).sortPaymentsByPrice()
  const isCheaper = (prices[0]?.discountRate ?? 0) > 0
  return isCheaper && isPromotional({ query }, configuration) ? prices : undefined
}
