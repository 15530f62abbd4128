import { condition as conditions, formatMoney } from '../../design_kit'
import { selectOffersByCondition, selectOffersBySkus, selectSkusByVars } from '../../offers'
import type { Sale } from '../store/choice/isOnSale'

export const conditionName = (code: string) =>
  Object.hasOwn(conditions, code) ? conditions[code as keyof typeof conditions].name : code

/** The price of the chosen variations in a condition; undefined when nobody sells them in it. */
export function priceIn(condition: string, { offers, skus, selectedVars }: Sale) {
  const chosen = selectOffersBySkus(offers, selectSkusByVars(skus, selectedVars))
  const [offer] = selectOffersByCondition(chosen, condition)
  return offer && formatMoney(offer.salesPrice)
}
