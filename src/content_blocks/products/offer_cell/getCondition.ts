/*
 * Words the payment option by its name and falls back to the installments for names without a
 * wording of their own.
 */
import type { ProductCellRecord } from '../../../core/api'
import { formatMoney } from '../../../core/formats'

type Offer = Pick<ProductCellRecord, 'bestPaymentOption' | 'priceHeadline' | 'installment'>

/** What a product's best way of payment brings, as "No boleto (10% de desconto)". */
export function getCondition(product: Offer | null | undefined) {
  if (!product?.bestPaymentOption) return undefined
  const { bestPaymentOption, priceHeadline, installment } = product
  const { name, discount, cashback } = bestPaymentOption
  const rate = discount?.rate
  // The rate is a string, so '0' is truthy and has to be ruled out by itself.
  const off = rate && rate !== '0' ? ` (${rate}% de desconto)` : ''
  switch (name ?? '') {
    case 'BPAY':
      if (!cashback?.value) return undefined
      return `Receba R$ ${formatMoney(cashback.value)} (${cashback.rate}% de volta)`
    case 'BOLETO':
      return `No boleto${off}`
    case 'CARTAO_VISA':
      // Cuts off the last character, whichever it is: 'à vista no cartão:' at a rate of '5'
      // becomes 'à vista no cartão (5% de desconto)'.
      return priceHeadline?.title && priceHeadline.title.slice(0, -1) + off
    default:
      return installment
  }
}
