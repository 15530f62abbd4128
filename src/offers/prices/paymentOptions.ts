import type { OfferRecord, PaymentOption } from './offerRecord'

/** The cards whose codes the brand's configuration names, and the payments that have one code everywhere. */
export type PaymentName = 'regularCard' | 'brandCard' | 'BOLETO' | 'BPAY' | 'CARTAO_PRE_APROVADO'
type Codes = Readonly<Partial<Record<PaymentName, string>>>
/** A shop's own codes of payments. */
export type PaymentCodes = { readonly paymentMethodsCode?: Codes }

/** What a way of paying costs for an offer; nothing where it isn't taken. */
export function paymentOption(
  { paymentOptions }: Partial<OfferRecord>,
  { paymentMethodsCode: codes = {} }: PaymentCodes,
  name: PaymentName,
): PaymentOption {
  return paymentOptions?.[codes[name] ?? name] ?? {}
}

type Priced = { readonly price?: number | null }
const priceOf = ({ price }: Priced) => price ?? Number.MAX_VALUE

/** Sorts the cheapest first, and what has no price last. */
export const byPrice = (one: Priced, other: Priced) => priceOf(one) - priceOf(other)
