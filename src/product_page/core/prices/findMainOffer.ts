import {
  getVariationsType,
  selectOffersByCondition,
  selectOffersBySellerId,
  selectOffersBySkus,
  selectSkusByVars,
} from '../../../offers'
import type { ProductSale } from '../skus/productSale'

type Choice = ProductSale & { condition?: string; sellerId?: string }

/** The offer that the page sells: the first one for the whole choice, or the only one that the choice leaves. */
export function findMainOffer({ skus, variations, selectedVars, offers, condition, sellerId }: Choice) {
  const ofSeller = selectOffersBySellerId(selectOffersByCondition(offers, condition), sellerId)
  const left = selectOffersBySkus(ofSeller, selectSkusByVars(skus, selectedVars))
  const types = getVariationsType(variations)
  const chosen = Object.keys(selectedVars)
  if (!chosen.every((type) => types.includes(type))) return undefined
  return left.length === 1 || chosen.length === types.length ? left[0] : undefined
}
