/*
 * Decides which of the bank slip, the credit card and the brand's card get a sentence, and
 * composes it. `paymentLines` takes the prices from `OfferManager`; the card functions then
 * compare the discount and the longest interest-free plan to tell the price at once, the plans, or
 * both joined by " ou ". While cashback is enabled, both card texts are left out. `cashbackLines`
 * shares `hasDiscount` and `brandCardName`.
 */
import {
  getMaxInstallmentWithoutTax,
  isPickupStoreSeller,
  OfferManager,
  type CardView,
  type InstallmentPlan,
  type OfferRecord,
  type PriceView,
} from '../../offers'
import type { ProductConfiguration } from '../config/productConfiguration'
import { isEnabled } from '../config/isEnabled'
import type { Words } from '../shared/Sentence'
import { discountOf, money, planOf } from './sentences'

type Payment = {
  offer: OfferRecord
  configuration: ProductConfiguration
  /** The value of the cookie "c_finance": whether the customer has the brand's card or is pre-approved for it. */
  finance?: string
  /** The prices of a promotional visit, the cheapest first. */
  promotional?: readonly PriceView[]
}

/** The texts of the payment methods worth advertising; undefined for the others. */
export function paymentLines({ offer, configuration, finance, promotional }: Payment) {
  const manager = new OfferManager({ offer, configuration })
  // Relies on the list being sorted, as only its first entry is compared. The check for undefined
  // keeps a missing price from matching an empty list.
  const isCheapest = ({ price }: PriceView) => price !== undefined && price === promotional?.[0]?.price
  const hasWalletLines = isEnabled(configuration.feature.cashback)
  const seller = offer._embedded?.seller
  const slip = manager.getBoletoPrice()
  // In a promotion without wallet lines, the slip needs no discount, just a price that isn't the
  // cheapest: at 1000 behind a card at 950 it is told, at 900 in front it isn't.
  const isSlipShown =
    promotional && !hasWalletLines ? slip.price !== undefined && !isCheapest(slip) : hasDiscount(slip)
  return {
    slip: !isPickupStoreSeller({ configuration, seller }) && isSlipShown ? slipLine(slip) : undefined,
    card: hasWalletLines ? undefined : cardLine(manager.getCreditCardPrice(), promotional && { isCheapest }),
    brandCard: hasWalletLines
      ? undefined
      : brandCardLine(manager.getBrandCardPrice(finance), configuration.brandName),
  }
}

export const hasDiscount = ({ discountRate = 0 }: PriceView) => discountRate > 0

/** The name of the brand's card, marked if the customer is pre-approved for it. */
export const brandCardName = ({ type }: PriceView, brandName: string) =>
  type === 'PREAPPROVED_CARD' ? `${brandName} pré-aprovado` : brandName

const slipLine = (slip: PriceView): Words => [money(slip.price), ' no boleto bancário', ...discountOf(slip)]

/**
 * Its presence marks a promotional visit, so `cardLine` needs no separate flag.
 */
type Promotion = { isCheapest: (view: PriceView) => boolean }
function cardLine(card: CardView, promotion?: Promotion): Words | undefined {
  const plan = getMaxInstallmentWithoutTax(card.installments)
  // Without an interest-free plan there is no text, whatever the card's price.
  if (!plan) return undefined
  if (!promotion) return hasDiscount(card) ? atOnce(card) : undefined
  // The price at once is dropped if it leads the promotion or saves nothing; otherwise both ways
  // to pay are told.
  if (promotion.isCheapest(card) || !hasDiscount(card)) return inPlans(plan)
  return [...atOnce(card), ' ou ', ...inPlans(plan)]
}

function brandCardLine(card: CardView, brandName: string): Words | undefined {
  const plan = getMaxInstallmentWithoutTax(card.installments)
  if (!plan) return undefined
  const name = brandCardName(card, brandName)
  const isReduced = hasDiscount(card)
  if (plan.quantity <= 1) return isReduced ? atOnce(card, name) : [money(card.price), ` no cartão ${name}`]
  if (!isReduced) return inPlans(plan, name)
  // An equal total means that the discount holds for the plan too, as with 900 at once and 900 in
  // 24x. With 950 against 1000 in 10x, the discount belongs to the first half of the next sentence
  // alone.
  if (card.price === plan.total) return [...inPlans(plan, name), ...discountOf(card)]
  return [...atOnce(card, name), ' ou ', ...inPlans(plan)]
}

const atOnce = (card: CardView, name = 'de crédito'): Words => [
  money(card.price),
  ` em 1x no cartão ${name}`,
  ...discountOf(card),
]

/**
 * Without a name the middle piece is undefined and adds no text, as for the credit card or after "
 * ou ".
 */
const inPlans = (plan: InstallmentPlan, name?: string): Words => [
  money(plan.total),
  name && ` no cartão ${name}`,
  planOf(plan),
]
