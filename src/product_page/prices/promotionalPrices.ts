import { OfferManager, type OfferRecord } from '../../offers'
import type { ProductConfiguration } from '../config/productConfiguration'
import { isPromotional } from '../product/promotions'
import type { PageQuery } from '../product/visit'

/** The prices of a promotional visit, the cheapest first; none on others, or when paying in some way saves nothing. */
export function promotionalPrices(offer: OfferRecord, query: PageQuery, configuration: ProductConfiguration) {
  const prices = new OfferManager({ offer, configuration }).sortPaymentsByPrice()
  const isCheaper = (prices[0]?.discountRate ?? 0) > 0
  return isCheaper && isPromotional({ query }, configuration) ? prices : undefined
}
