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
  /** The customer's wishes. Each is ignored if no offer for the chosen variations meets it. */
  condition?: string
  sellerId?: string
}

/**
 * The offer that the page sells: the first one for a complete choice, or the only one that an incomplete choice leaves.
 */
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
