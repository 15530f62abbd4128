import type { OfferRecord } from '../../offers'
import type { PlacedComponent } from '../store/composition'

/** Whether an offer brings as much back into the wallet as editors ask of the page's highlight. */
export function isSuperCashback(offer?: OfferRecord, pageConfig?: PlacedComponent) {
  if (!pageConfig || !Object.keys(pageConfig).length) return false
  const { rate = 0, value = 0 } = offer?.paymentOptions?.BPAY?.cashback ?? {}
  const { cashbackRate, cashbackValue } = pageConfig
  return rate >= (Number(cashbackRate) || 0) || value >= (Number(cashbackValue) || 0)
}
