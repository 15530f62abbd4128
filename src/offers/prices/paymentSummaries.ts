import { getMaxInstallmentWithoutTax } from './installments'
import type { Cashback, Discount, InstallmentPlan, PaymentOption } from './offerRecord'

export type CardKind = 'creditCard' | 'brandCard'

/** What a way of paying tells the customer; `x1Price` is the price of paying at once. */
export type BoletoSummary = {
  readonly type: 'boleto'
  readonly x1Price?: number
  readonly discount: Discount
}
export type PaymentSummary = {
  readonly type: CardKind
  readonly price?: number
  readonly x1Price?: number
  readonly x1Installment: Partial<InstallmentPlan>
  readonly installments: readonly InstallmentPlan[]
  /** The longest plan without interest. */
  readonly maxInstallment?: InstallmentPlan
  readonly discount: Discount
  readonly discountInCash: Discount
  /** Which of the two discounts is the one to show. */
  readonly discountType?: 'discountInCash' | 'discount'
  readonly cashback: Cashback
  readonly cashbackInCash: Cashback
  readonly display: string
  readonly hasPrimeDiscount: boolean
}

/** The summary of a card; it may advertise the plans of another payment. */
export function cardSummary(
  type: CardKind,
  option: PaymentOption,
  display: string,
  advertised = option.installments,
): PaymentSummary {
  const installments = option.installments ?? []
  const [first] = installments
  return {
    type,
    price: option.price,
    x1Price: first?.value,
    x1Installment: first ?? {},
    installments,
    maxInstallment: getMaxInstallmentWithoutTax(advertised),
    discount: option.discount ?? {},
    discountInCash: first?.discount ?? {},
    discountType: discountTypeOf(option, first),
    cashback: option.cashback ?? {},
    cashbackInCash: first?.cashback ?? {},
    display,
    hasPrimeDiscount: option.primeDiscount || first?.primeDiscount || false,
  }
}

function discountTypeOf({ price, discount }: PaymentOption, first?: InstallmentPlan) {
  if ((first?.discount?.rate ?? 0) > 0 && price !== first?.value) return 'discountInCash'
  return (discount?.rate ?? 0) > 0 ? 'discount' : undefined
}
