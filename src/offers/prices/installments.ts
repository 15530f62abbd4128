import type { InstallmentPlan, OfferRecord } from './offerRecord'
import { paymentOption } from './paymentOptions'

/** The longest plan without interest; the first plan when all have some. */
export function getMaxInstallmentWithoutTax(plans?: readonly InstallmentPlan[] | null) {
  const longest = plans?.reduce<InstallmentPlan | undefined>(
    (best, plan) => (plan.interestRate === 0 && plan.quantity > (best?.quantity ?? 0) ? plan : best),
    plans[0],
  )
  return longest?.value ? longest : undefined
}

/** The plan that a card's row advertises: the group's wallet may offer a longer one than the ordinary card. */
export function getMaxIvuInstallmentWithoutTax(
  card: { readonly installments?: readonly InstallmentPlan[] },
  offer: Partial<OfferRecord>,
  kind: string,
) {
  const cardPlan = getMaxInstallmentWithoutTax(card.installments)
  if (kind === 'brandCard') return cardPlan
  const walletPlan = getMaxInstallmentWithoutTax(paymentOption(offer, {}, 'BPAY').installments)
  return (walletPlan?.quantity ?? 0) > (cardPlan?.quantity ?? 0) ? walletPlan : cardPlan
}
