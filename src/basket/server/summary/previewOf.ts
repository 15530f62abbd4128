/*
 * Words the price with one payment method: a title, the amount and a note on the discount or
 * cashback. The bank slip and the wallet are matched by fixed ids, the cards by ids that depend on
 * the brand.
 */
import type { BasketConfig } from '../../config/BasketConfig'
import { toMoney } from '../../theme/toMoney'
import type { BffPreview } from './summaryPayload'

/** The order's price with one payment method. */
type SummaryPreview = {
  title: string
  value?: number
  additionalInfo: string
  paymentOptionId?: string
  cashback: number
}

/**
 * Shared by several results, so spread it to change a field and don't write to it.
 */
const none: SummaryPreview = { title: '', additionalInfo: '', cashback: 0 }

/** The texts for a payment method; empty for an unknown one. */
export function previewOf(preview: BffPreview, config: BasketConfig): SummaryPreview {
  const { paymentOptionId } = preview
  const value = preview.total ?? undefined
  const percentage = preview.discountPercentage ?? 0
  const discount = percentage > 0 ? `${percentage}% de desconto` : ''
  if (paymentOptionId === 'BOLETO')
    return { ...none, title: 'no boleto', value, additionalInfo: discount, paymentOptionId }
  if (paymentOptionId === 'WALLET') {
    const { cashback } = preview
    // The loose comparison catches both null and undefined, but lets 0 through: 0 is told as "R$
    // 0,00", a missing cashback as nothing.
    const additionalInfo = cashback == null ? '' : `ganhe de volta ${toMoney(cashback)}`
    return { title: 'na Ivu', value, additionalInfo, paymentOptionId, cashback: cashback ?? 0 }
  }
  if (!isOfBrand(paymentOptionId, config)) return none
  const title = cardTitle(preview, config)
  // Both card ids become BRAND_CARD, so users of the preview needn't know the brand's own ids.
  return { ...none, title, value, additionalInfo: discount, paymentOptionId: 'BRAND_CARD' }
}

/**
 * The check for an id comes first, because a missing id would otherwise equal a missing brandCard.
 */
const isOfBrand = (id: string | undefined, { brandCard, brand = 'ovra' }: BasketConfig) =>
  Boolean(id) && (id === brandCard || id === `CARTAO_${brand.toUpperCase()}_MASTERCARD`)

/**
 * Without instalments, or with 0, the card gets an empty title.
 */
const cardTitle = ({ bestInstallment }: BffPreview, { brandName = '' }: BasketConfig) =>
  bestInstallment ? `no cartão ${brandName} em ${bestInstallment}x` : ''
