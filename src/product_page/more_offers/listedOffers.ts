import {
  getMaxInstallmentWithoutTax,
  isSellerQarv,
  selectOffersByCondition,
  selectOffersBySkus,
  type OfferRecord,
} from '../../offers'
import { formatMoney } from '../../design_kit'
import type { ProductConfiguration } from '../config/productConfiguration'

/** What is offered of a SKU, new and used: the group's own offers first, then the cheapest. */
export function listedOffers(
  offers: readonly OfferRecord[],
  sku: string,
  configuration: Pick<ProductConfiguration, 'sellerId'>,
) {
  const isOwn = ({ _embedded }: OfferRecord) => isSellerQarv({ configuration, seller: _embedded?.seller })
  const order = (one: OfferRecord, other: OfferRecord) =>
    Number(isOwn(other)) - Number(isOwn(one)) || (one.salesPrice ?? 0) - (other.salesPrice ?? 0)
  const ofSku = selectOffersBySkus(offers, [sku])
  const listed = (condition: string) => [...selectOffersByCondition(ofSku, condition)].sort(order)
  return { fresh: listed('NEW'), used: listed('USED') }
}

/** The longest plan without interest, where there is more than one instalment. */
export function planText({ paymentOptions }: OfferRecord) {
  const plan = getMaxInstallmentWithoutTax(paymentOptions?.CARTAO_VISA?.installments)
  return plan && plan.quantity > 1 ? `(${plan.quantity}x de ${formatMoney(plan.value)} sem juros)` : undefined
}
