/*
 * Composes the texts about single plans and payment methods as lists of plain and styled pieces,
 * and the note on interest as a plain string. The functions depend on their arguments alone. A
 * part that doesn't apply is false within the list, while a text that shouldn't show at all is
 * undefined, which callers have to handle.
 */
import { formatMoney } from '../../design_kit'
import type { InstallmentPlan, OfferRecord, PaymentOption } from '../../offers'
import { green, strong, type Words } from '../shared/Sentence'

/**
 * A rate of zero counts as no interest. Other rates are printed as they are, so 1.99 keeps its dot
 * while amounts of money get a comma.
 */
export const planWords = ({ quantity, value, total, interestRate = 0 }: InstallmentPlan): Words => [
  strong(formatMoney(total)),
  ` em ${quantity}x de ${formatMoney(value)}`,
  interestRate ? ` com juros de ${interestRate}%` : ' sem juros',
]

/** The interest rate and total cost of a card's longest plan. */
export function interestNote(plans: readonly InstallmentPlan[], isBrandCard: boolean) {
  // Takes the last plan for the longest, so the list must be in order of rising quantity.
  const longest = plans.at(-1)
  if (!longest) return undefined
  const { interestRate = 0, annualCET = 0 } = longest
  return isBrandCard
    ? `Taxa nominal de juros de ${interestRate}% + IOF a.m. - CET máximo de ${annualCET}% a.a.`
    : `Para financiamento com juros de ${interestRate}% a.m. - CET máximo de ${annualCET}% a.a.`
}

export function bankSlipWords({ price, discount }: PaymentOption = {}): Words {
  const rate = discount?.rate ?? 0
  return [strong(formatMoney(price)), ' no boleto bancário ', rate > 0 && `${rate}% de desconto`]
}

/** The cashback for a payment with the wallet. Amounts below one real aren't advertised. */
export function walletWords({ paymentOptions, salesPrice }: OfferRecord): Words | undefined {
  const back = paymentOptions?.BPAY?.cashback?.value ?? 0
  if (back < 1) return undefined
  return [strong(formatMoney(salesPrice)), ' com Ivu e receba ', green(`${formatMoney(back)} de volta`)]
}

export function pixWords({ value, cashback }: InstallmentPlan): Words {
  // `?? {}` also covers a null cashback, which a default value wouldn't. Without a positive rate
  // the sentence ends after "Pix".
  const { rate = 0, value: back } = cashback ?? {}
  return [
    strong(formatMoney(value)),
    ' com ',
    strong('Pix'),
    rate > 0 && ` no app da Ivu e receba ${formatMoney(back)} `,
    rate > 0 && green(`(${rate}% de volta)`),
  ]
}
