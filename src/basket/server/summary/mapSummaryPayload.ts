/*
 * Turns the payload, in which anything may be null or missing, into a flat view model with a
 * default for each gap. Counts and totals fall back to 0, which the rows take as a sign to hide a
 * line, and the payment previews are worded by a helper. The flag for the minimum cart comes from
 * the app's configuration, its figures from the payload.
 */
import type { BasketConfig } from '../../config/BasketConfig'
import { DEFAULT_BFF_COMPONENT_BEHAVIOURS } from '../../bff/vocabulary'
import { previewOf } from './previewOf'
import type { BffSummaryPayload } from './summaryPayload'

const { HIDDEN } = DEFAULT_BFF_COMPONENT_BEHAVIOURS

/** What the summary shows of the back end's figures. A missing price stays undefined: 0 would show as free. */
export function mapSummaryPayload(payload: BffSummaryPayload, config: BasketConfig) {
  const { payment, freight, coupon, products, minimumCart, prime } = payload
  const totalWithInstallment = payment?.totalWithInstallment ?? 0
  const totalWithoutInstallment = payment?.totalWithoutInstallment ?? 0
  // Without a behaviour, freight and coupon count as hidden, so a payload that leaves them out
  // shows neither row.
  const freightBehaviour = freight?.behaviour ?? HIDDEN
  const couponBehaviour = coupon?.behaviour ?? HIDDEN
  // Prices of 100 at once and 110 in instalments set the last flag; 110 and 110 don't, nor do 0
  // and 110, as 0 means that no such price was given.
  return {
    previews: (payload.previews ?? []).map((preview) => previewOf(preview, config)),
    installment: payment?.bestInterestlessInstallment ?? 0,
    freight: { freightPrice: freight?.payload?.total ?? undefined, freightBehaviour },
    totalWithInstallment,
    totalWithoutInstallment,
    primePrice: prime?.total ?? 0,
    coupon: { couponTotal: coupon?.payload?.total ?? 0, couponBehaviour },
    productsTotal: products?.total ?? undefined,
    productsQuantity: products?.quantity ?? 0,
    minimumCartValue: minimumCart?.payload?.minimumValue ?? 0,
    missingCartValue: minimumCart?.payload?.missingValue ?? 0,
    enableMinimumCart: config.enableMinimumCart ?? false,
    action: payload.actions ?? {},
    shouldShowCoupon: couponBehaviour !== HIDDEN,
    shouldShowFreight: freightBehaviour !== HIDDEN,
    /** Paying at once has a price of its own. */
    shouldDisplayTotalWithoutInstallment:
      totalWithoutInstallment > 0 && totalWithoutInstallment !== totalWithInstallment,
  }
}
/**
 * Derived from the mapper, so a changed field there shows up as a type error in the rows that use
 * it.
 */
export type SummaryViewModel = ReturnType<typeof mapSummaryPayload>
