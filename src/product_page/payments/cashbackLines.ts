/*
 * Builds the sentences for paying by card through the wallet, one for the credit card and one for
 * the brand's card. `OfferManager` gives the price and plans of both cards; the discount and the
 * interest-free plan then decide between a single payment (`atOnce`) and installments (`inPlans`).
 * Both take from `wallet` the place where the wallet is named.
 */
import {
  getMaxInstallmentWithoutTax,
  getMaxIvuInstallmentWithoutTax,
  OfferManager,
  type CardKind,
  type CardView,
  type OfferRecord,
} from '../../offers'
import type { ProductConfiguration } from '../config/productConfiguration'
import type { Words } from '../shared/Sentence'
import { brandCardName, hasDiscount } from './paymentLines'
import { cashbackOf, discountOf, money, planOf } from './sentences'

type Payment = { offer: OfferRecord; configuration: ProductConfiguration; finance?: string }

/** The texts for payment by card through the group's wallet, with the cashback. */
export function cashbackLines({ offer, configuration, finance }: Payment) {
  const manager = new OfferManager({ offer, configuration })
  const card = manager.getCreditCardPrice()
  const brandCard = manager.getBrandCardPrice(finance)
  return {
    creditCard: creditCardLine({ card, offer, kind: 'creditCard', name: 'de crédito' }),
    brandCard: brandCardLine({
      card: brandCard,
      offer,
      kind: 'brandCard',
      name: brandCardName(brandCard, configuration.brandName),
    }),
  }
}

type CardPayment = { card: CardView; offer: OfferRecord; kind: CardKind; name: string }

/**
 * With a discount, the credit card's text tells the single payment, even if longer plans exist.
 */
const creditCardLine = (payment: CardPayment) =>
  hasDiscount(payment.card) ? atOnce(payment) : inPlans(payment)

function brandCardLine(payment: CardPayment): Words | undefined {
  const { card, name } = payment
  const plan = getMaxInstallmentWithoutTax(card.installments)
  if (!plan) return undefined
  // Installments are told if they cost no more than paying at once: 900 at once and 900 in 24x
  // gives the plans, but 950 at once against 1000 in 10x goes on to `atOnce`.
  if (plan.quantity > 1 && (!hasDiscount(card) || card.price === plan.total)) return inPlans(payment)
  if (hasDiscount(card)) return atOnce(payment)
  // Reached with a single installment and no discount, so neither is mentioned.
  return [money(card.price), ` com Ivu no cartão ${name}`, ...cashbackOf(card.initialCashback)]
}

/** The wallet's name comes before the name of the brand's card, but after that of other cards. */
const wallet = ({ kind }: CardPayment) => (kind === 'brandCard' ? [' com Ivu', ''] : ['', ' com Ivu'])

/**
 * Tells `card.cashback`, whereas `inPlans` tells `card.initialCashback`; the two can differ, so
 * they aren't interchangeable.
 */
function atOnce(payment: CardPayment): Words {
  const { card, name } = payment
  const [before, after] = wallet(payment)
  return [
    money(card.price),
    ` em 1x${before} no cartão ${name}`,
    ...discountOf(card),
    after,
    ...cashbackOf(card.cashback),
  ]
}

function inPlans(payment: CardPayment): Words | undefined {
  const { card, offer, kind, name } = payment
  // The wallet can offer the longer plan: with 10 interest-free installments on the card and 12 in
  // the wallet, the text says 12x.
  const plan = getMaxIvuInstallmentWithoutTax(card, offer, kind)
  if (!plan) return undefined
  // The plan may come from the wallet alone, so that the card has no price of its own.
  if (plan.quantity === 1) return atOnce({ ...payment, card: { ...card, price: card.price ?? plan.value } })
  const [before, after] = wallet(payment)
  return [
    money(plan.total),
    `${before}${planOf(plan)} no cartão ${name}`,
    ...discountOf(card),
    after,
    ...cashbackOf(card.initialCashback),
  ]
}
