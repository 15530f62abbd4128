import type { Cashback, InstallmentPlan, PaymentOption } from './offerRecord'

/** One way to pay an offer, with its price. */
export type PriceView = {
  readonly type: 'SALES' | 'LIST' | 'BOLETO' | 'CARD' | 'APPROVED_CARD' | 'PREAPPROVED_CARD'
  readonly price?: number
  readonly discountRate?: number
  /** The payment's name in a sentence. */
  readonly display?: string
}
export type CardView = PriceView & {
  readonly installments: readonly InstallmentPlan[]
  readonly cashback: Cashback
  /** The cashback of the card itself, whatever the plan. */
  readonly initialCashback: Cashback
}

/** A card's price is that of its one-time payment. */
export function cardView(type: PriceView['type'], option: PaymentOption, display?: string): CardView {
  const installments = option.installments ?? []
  const [first] = installments
  return {
    type,
    price: first?.value,
    discountRate: first?.discount?.rate,
    installments,
    display,
    cashback: first?.cashback ?? {},
    initialCashback: option.cashback ?? {},
  }
}

/** The payments by name that cost as little as the first of the sorted views. */
export function cheapestOptions(views: readonly PriceView[]) {
  const price = views[0]?.price
  return price == null ? [] : views.filter((view) => view.price === price && view.display)
}

export const hasCreditCardDiscount = ({ discountRate = 0 }: PriceView) => discountRate > 0
