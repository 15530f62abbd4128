import type { OfferRecord } from '../../offers'
import type { PlacedComponent } from '../store/composition'

/** Whether an offer's cashback reaches the rate or the value that editors set for the highlight. */
export function isSuperCashback(offer?: OfferRecord, pageConfig?: PlacedComponent) {
  if (!pageConfig || !Object.keys(pageConfig).length) return false
  const { rate = 0, value = 0 } = offer?.paymentOptions?.BPAY?.cashback ?? {}
  const { cashbackRate, cashbackValue } = pageConfig
  return rate >= (Number(cashbackRate) || 0) || value >= (Number(cashbackValue) || 0)
}
