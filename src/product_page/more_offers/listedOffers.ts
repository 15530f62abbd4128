import {
  getMaxInstallmentWithoutTax,
  isSellerQarv,
  selectOffersByCondition,
  selectOffersBySkus,
  type OfferRecord,
} from '../../offers'
import { formatMoney } from '../../design_kit'
import type { ProductConfiguration } from '../config/productConfiguration'

/** The new and the used offers of a SKU: the group's own first, then by price. */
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

/** The longest interest-free plan, if it has more than one installment. */
export function planText({ paymentOptions }: OfferRecord) {
  const plan = getMaxInstallmentWithoutTax(paymentOptions?.CARTAO_VISA?.installments)
  return plan && plan.quantity > 1 ? `(${plan.quantity}x de ${formatMoney(plan.value)} sem juros)` : undefined
}
