import {
  type BoletoSummary,
  byPrice,
  type CardKind,
  cardSummary,
  type OfferRecord,
  type PaymentName,
  paymentOption,
  type PaymentSummary,
} from '../../offers'
import type { PageSession } from '../product/visit'
import type { ProductConfiguration } from '../config/productConfiguration'
import { isEmpty } from '../config/records'
import { isEnabled } from '../config/isEnabled'
import { hasFinance } from '../product/customer'

/** An offer with a summary of each payment method, and the name of the cheapest one. */
export type OfferPayments = OfferRecord & {
  readonly boleto: BoletoSummary
  readonly creditCard: PaymentSummary
  readonly brandCard: PaymentSummary
  readonly cheapestId: 'boleto' | CardKind
}

/** Summarises the payment methods of an offer; an empty offer has none. */
export function formatOfferPayments(
  offer: Partial<OfferRecord> = {},
  configuration: ProductConfiguration,
  session?: PageSession,
): Partial<OfferPayments> {
  if (isEmpty(offer)) return {}
  const optionOf = (name: PaymentName) => paymentOption(offer, configuration, name)
  const boleto = optionOf('BOLETO')
  const wallet = optionOf('BPAY').installments
  const isWalletAdvertised = isEnabled(configuration.feature.cashback) && wallet?.length
  const advertised = isWalletAdvertised ? wallet : undefined
  const brand = configuration.brandName === 'Ovrana Empresas' ? 'Ovrana' : configuration.brandName

  const summaries = {
    boleto: { type: 'boleto', x1Price: boleto.price, discount: boleto.discount ?? {} } as const,
    creditCard: cardSummary('creditCard', optionOf('regularCard'), 'cartão de crédito', advertised),
    brandCard: cardSummary('brandCard', optionOf('brandCard'), `cartão ${brand}`),
  }
  return { ...offer, ...summaries, cheapestId: cheapestOf(summaries, session) }
}

/** At the same price, a card wins over the boleto, and for its holders the brand's card over others. */
function cheapestOf(
  { boleto, creditCard, brandCard }: Pick<OfferPayments, 'boleto' | CardKind>,
  session?: PageSession,
) {
  const hasCard = hasFinance(session?.cookies?.c_finance)
  const candidates = [...(hasCard ? [brandCard] : []), creditCard, boleto]
  return candidates.reduce((best, one) =>
    byPrice({ price: one.x1Price }, { price: best.x1Price }) < 0 ? one : best,
  ).type
}

export const getCardWithBestInstallment = (
  brandCard: PaymentSummary,
  creditCard: PaymentSummary,
): CardKind =>
  (brandCard.maxInstallment?.quantity ?? 0) > (creditCard.maxInstallment?.quantity ?? 0)
    ? 'brandCard'
    : 'creditCard'
