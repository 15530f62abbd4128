/*
 * Works out which payment methods to advertise beside the order's price. The summary's previews
 * are matched with a fixed list of methods, whose order the result keeps, and those that don't
 * beat the total are left out.
 */
import { toMoney } from '../theme/toMoney'
import type { Summary, SummaryPreview } from './records'

/** The order's price with one payment method. */
export type PaymentPreview = {
  title: string
  value: number
  additionalInfo: string | null
  type: 'BOLETO' | 'CREDIT_CARD' | 'BRAND_CARD' | 'WALLET'
  /**
   * Money given back later, 0 for anything but the wallet. It isn't subtracted from `value`.
   */
  cashback: number
}

const discountOf = ({ discount }: SummaryPreview) => {
  const percent = discount?.sourceValue ?? 0
  return percent > 0 ? `${percent}% de desconto` : null
}

/** The payment methods that make the order cheaper when it is paid at once. */
export function getSummaryPreviews(brand: { name?: string; card?: string }, summary?: Summary | null) {
  // A comparison with NaN is false, so the final filter leaves nothing when the total is unknown.
  const { previews = [], total = Number.NaN } = summary ?? {}
  // An `installment` of 0 counts as paid at once, like a missing one.
  const atOnce = previews.filter(({ installment }) => !installment)
  const ways: [optionId: string | undefined, type: PaymentPreview['type'], title: string][] = [
    ['BOLETO', 'BOLETO', 'no boleto'],
    [brand.card, 'BRAND_CARD', `no cartão ${brand.name} em 1x`],
    ['CARTAO_MASTERCARD', 'CREDIT_CARD', 'no cartão em 1x'],
    ['WALLET', 'WALLET', 'na Ivu'],
  ]
  return ways
    .flatMap(([optionId, type, title]): PaymentPreview[] => {
      const preview = atOnce.find(({ paymentOptionId }) => paymentOptionId === optionId)
      if (preview?.amount === undefined) return []
      // Cashback counts as a saving: with a total of 100, a wallet price of 100 with 5 back
      // compares as 95 and stays, while a boleto at 100 is dropped.
      const cashback = type === 'WALLET' ? (preview.cashback ?? 0) : 0
      const back = cashback ? `ganhe de volta ${toMoney(cashback)}` : null
      const additionalInfo = type === 'WALLET' ? back : discountOf(preview)
      return [{ title, value: preview.amount, additionalInfo, type, cashback }]
    })
    .filter(({ value, cashback }) => value - cashback < total)
}
