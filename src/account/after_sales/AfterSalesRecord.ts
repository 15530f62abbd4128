import type { Id } from '../../core/answers'

export type Option = { id?: string; label?: string }

/** One payment that goes back to the customer. */
export type RefundPart = { id?: Id; group?: Id; value?: unknown; paymentSeq?: unknown }
/** A way to refund; one that joins several payments holds them in `values`. */
export type RefundValue = RefundPart & { label?: string; values?: RefundPart[] }
export type RefundOptions = { label?: string; refundValues?: RefundValue[] }
export type QuantityOption = { value: number; refundOptions?: RefundOptions }

export type Reason = { label?: string; causeId?: Id; reasonId?: Id }
type Bank = { label?: string; bankId?: Id }

/** A product that can take the place of the one that goes back. */
export type Replacement = { skuId: Id; stock?: number; img?: string; label?: string }
export type Variation = Option & { value?: string; secondaryVariationOptions?: Replacement[] }

/** The product line as its back end knows it; it goes back unchanged. */
export type ProductObj = {
  deliveryId?: string
  originalItems?: { id?: string; skuId?: string; productId?: string }[]
  action?: { id?: string }
}

/** What can be done with one line of an order, and every text of its form. */
export type AfterSalesRecord = {
  id?: string
  /** Says why there is no form. */
  warningTitle?: string
  warningText?: string
  sellerInformation?: string
  productImage?: string
  productTitle?: string
  productPrice?: string
  productObj?: ProductObj

  initialOptionsLabel?: string
  initialOptions?: Option[]
  /** What replaces the record's own fields once the customer has chosen to return or to exchange. */
  return?: Partial<AfterSalesRecord>
  exchange?: Partial<AfterSalesRecord>

  quantityOptionsLabel?: string
  quantityOptions?: QuantityOption[]
  reasonOptionsLabel?: string
  reasonOptionsSearch?: string
  reasonOptions?: Reason[]
  commentLabel?: string
  commentTitle?: string

  bankTitle?: string
  bankDescription?: string
  bankOptionsLabel?: string
  bankOptionsSearch?: string
  bankOptions?: Bank[]
  bankAgencyLabel?: string
  bankAgencyDigitLabel?: string
  bankAccountLabel?: string
  bankAccountDigitLabel?: string

  typeProductLabel?: string
  typeProductOptions?: Option[]
  variationLabel?: string
  variationOptions?: Variation[]

  buttonLabel?: string
  buttonType?: string
  instructionHeader?: string
  instructionTitle?: string
  instructionBody?: string
  messageErrorTitle?: string
  messageErrorBody?: string
}

/** How the parcel can go back. */
export type CarrierPlanning = {
  id?: string
  label?: string
  hintCarrier?: string
  buttonLabel?: string
  carrierOptions?: CarrierOption[]
}
export type CarrierOption = Option & { obj?: unknown }
