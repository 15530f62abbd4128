import { formatInt, formatMoney } from '../../design_kit'
import {
  getMaxInstallmentWithoutTax,
  OfferManager,
  type InstallmentPlan,
  type OfferRecord,
  type PriceView,
} from '../../offers'
import type { ProductConfiguration } from '../config/productConfiguration'

/** A small discount is shown without its rate. */
export function discountText(rate = 0) {
  if (rate <= 0) return ''
  return rate >= 5 ? ` (${formatInt(rate)}% de desconto)` : ' (baixou)'
}

/** The longest interest-free plan, such as "10x de R$ 59,90 s/ juros". */
export function installmentText(offer: OfferRecord, configuration: ProductConfiguration) {
  const { installments } = new OfferManager({ offer, configuration }).getCreditCardPrice()
  const plan = getMaxInstallmentWithoutTax(installments)
  return plan && plan.quantity >= 1 ? planText(plan) : ''
}
const planText = ({ quantity, value }: InstallmentPlan) => `${quantity}x de ${formatMoney(value)} s/ juros`

/** The cheapest payment methods, such as "no boleto ou em 1x no cartão". */
export const cheapestWays = (prices: readonly PriceView[]) =>
  new OfferManager({})
    .selectOptions(prices)
    .map(({ display }) => display)
    .join(' ou ')
