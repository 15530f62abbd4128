import {
  getDefaultCondition,
  getVariationsType,
  selectOffersByCondition,
  selectOffersBySellerId,
  selectOffersBySkus,
  selectSkusByVars,
} from '../../../offers'
import type { ProductSale } from './productSale'

type Choice = ProductSale & {
  /** What the customer wants; they are passed over where nothing that is chosen is sold so. */
  condition?: string
  sellerId?: string
}

/** The offer that the page sells: the first one for the whole choice, or the only one that the choice leaves. */
export function findMainOffer({ skus, variations, selectedVars, offers, ...wanted }: Choice) {
  const fitting = selectOffersBySkus(offers, selectSkusByVars(skus, selectedVars))
  const isSoldSo = fitting.some(({ condition }) => condition === wanted.condition)
  const condition = isSoldSo ? wanted.condition : getDefaultCondition(fitting)
  const left = selectOffersBySellerId(selectOffersByCondition(fitting, condition), wanted.sellerId)
  const types = getVariationsType(variations)
  const chosen = Object.keys(selectedVars)
  if (!chosen.every((type) => types.includes(type))) return undefined
  return left.length === 1 || chosen.length === types.length ? left[0] : undefined
}
