import type { Id } from '../../core/answers'

export type Option = { id?: string; label?: string }

/** One payment that goes back to the customer. */
export type RefundPart = { id?: Id; group?: Id; value?: unknown; paymentSeq?: unknown }
/** A way to refund. One that merges several payments holds them in `values`. */
export type RefundValue = RefundPart & { label?: string; values?: RefundPart[] }
export type RefundOptions = { label?: string; refundValues?: RefundValue[] }
export type QuantityOption = { value: number; refundOptions?: RefundOptions }

export type Reason = { label?: string; causeId?: Id; reasonId?: Id }
type Bank = { label?: string; bankId?: Id }

/** A product that the customer can get in exchange. */
export type Replacement = { skuId: Id; stock?: number; img?: string; label?: string }
export type Variation = Option & { value?: string; secondaryVariationOptions?: Replacement[] }

/** The product line in its back end's own format, sent back unchanged. */
export type ProductObj = {
  deliveryId?: string
  originalItems?: { id?: string; skuId?: string; productId?: string }[]
  action?: { id?: string }
}

/** What can be done with one line of an order, and every text of its form. */
export type AfterSalesRecord = {
  id?: string
  /** Explains why there is no form. */
  warningTitle?: string
  warningText?: string
  sellerInformation?: string
  productImage?: string
  productTitle?: string
  productPrice?: string
  productObj?: ProductObj

  initialOptionsLabel?: string
  initialOptions?: Option[]
  /** Fields that override the record's own once the customer has chosen return or exchange. */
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

/** The ways to send the parcel back. */
export type CarrierPlanning = {
  id?: string
  label?: string
  hintCarrier?: string
  buttonLabel?: string
  carrierOptions?: CarrierOption[]
}
export type CarrierOption = Option & { obj?: unknown }
