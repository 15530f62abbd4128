import { formatMoney } from '../../design_kit'
import { getMaxInstallmentWithoutTax, type OfferRecord } from '../../offers'

/**
 * The price in the chain's stores: in a single card payment if that has a discount, else with the longest interest-free
 * plan.
 */
export function storeOfferSummary({ paymentOptions, salesPrice }: OfferRecord) {
  const card = paymentOptions?.CARTAO_VISA
  const [first] = card?.installments ?? []
  const isReduced = (first?.discount?.rate ?? 0) > 0
  const back = (isReduced ? first : card)?.cashback
  const cashback = (back?.rate ?? 0) > 0 ? back : undefined
  const wallet = cashback ? ' com Ivu' : ''
  if (isReduced)
    return { price: formatMoney(first?.value), plan: `em 1x no cartão de crédito${wallet}`, cashback }
  const longest = getMaxInstallmentWithoutTax(card?.installments)
  const plan =
    longest && longest.quantity > 1
      ? `no cartão de crédito em até ${longest.quantity}x de ${formatMoney(longest.value)} s/ juros${wallet}`
      : undefined
  return { price: formatMoney(salesPrice), plan, cashback }
}
