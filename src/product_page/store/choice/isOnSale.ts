import {
  selectOffersByCondition,
  selectOffersBySkus,
  selectSkusByVars,
  type OfferRecord,
} from '../../../offers'
import type { ProductSale } from './productSale'

export type Sale = Omit<ProductSale, 'variations'> & {
  readonly pickUpStoreOffers: readonly OfferRecord[]
  /** Set only if customers choose a condition. Offers of stores don't count then. */
  readonly condition?: string
}

/** Whether there is an offer for this value together with the other chosen variations. */
export function isOnSale(type: string, value: string, sale: Sale) {
  const { skus, selectedVars, offers, pickUpStoreOffers, condition } = sale
  const all = condition ? selectOffersByCondition(offers, condition) : [...offers, ...pickUpStoreOffers]
  return selectOffersBySkus(all, selectSkusByVars(skus, { ...selectedVars, [type]: value })).length > 0
}
