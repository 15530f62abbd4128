import {
  selectOffersByCondition,
  selectOffersBySkus,
  selectSkusByVars,
  type OfferRecord,
} from '../../../offers'
import type { ProductSale } from './productSale'

export type Sale = Omit<ProductSale, 'variations'> & {
  readonly pickUpStoreOffers: readonly OfferRecord[]
  /** Only where customers choose one; stores don't count there. */
  readonly condition?: string
}

/** Whether anybody sells the value together with the rest of the choice. */
export function isOnSale(type: string, value: string, sale: Sale) {
  const { skus, selectedVars, offers, pickUpStoreOffers, condition } = sale
  const all = condition ? selectOffersByCondition(offers, condition) : [...offers, ...pickUpStoreOffers]
  return selectOffersBySkus(all, selectSkusByVars(skus, { ...selectedVars, [type]: value })).length > 0
}
