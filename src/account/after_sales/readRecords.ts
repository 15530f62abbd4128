/*
 * Turns untyped answers into typed records by building large readers out of small ones. `recordOf`
 * takes a reader for each field and `listOf` a reader for the entries, so each constant mirrors
 * the type it produces. Most fields are read as a text, a number or an id, while those that only
 * have to be sent back are passed on untouched.
 */
import { recordOf, listOf, readId, readNumber, readRecord, readText } from '../../core/answers'
import type {
  AfterSalesRecord,
  CarrierOption,
  CarrierPlanning,
  Option,
  ProductObj,
  QuantityOption,
  Reason,
  RefundOptions,
  RefundPart,
  RefundValue,
  Replacement,
  Variation,
} from './AfterSalesRecord'

/**
 * For values the form carries along without checking them, such as a refund's `value` or a
 * carrier's `obj`. Their type stays unknown to the reader.
 */
const asIs = (value: unknown) => value
const options = listOf(recordOf<Option>({ id: readText, label: readText }))

/**
 * Shared by a way to refund and the payments nested in it. Ids go through `readId` because they
 * are sent back: 12 has to stay a number and "12" a text.
 */
const refundPart = { id: readId, group: readId, value: asIs, paymentSeq: asIs }
const refundOptions = recordOf<RefundOptions>({
  label: readText,
  refundValues: listOf(
    recordOf<RefundValue>({
      ...refundPart,
      label: readText,
      values: listOf(recordOf<RefundPart>(refundPart)),
    }),
  ),
})
/**
 * An option without a readable quantity is refused as a whole, even if it has refund options. The
 * check is against undefined, so it does not refuse a quantity of 0.
 */
function readQuantity(given: unknown): QuantityOption | undefined {
  const option = readRecord(given)
  const value = readNumber(option.value)
  return value === undefined ? undefined : { value, refundOptions: refundOptions(option.refundOptions) }
}
/** Keeps the unknown fields too, because the record is sent back whole. */
function readReplacement(given: unknown): Replacement | undefined {
  // Chosen units are counted by `skuId`, so a replacement whose id is missing or empty gives
  // undefined.
  const option = readRecord(given)
  const skuId = readId(option.skuId)
  // These three are read and written over the spread, so the typed versions replace the raw ones
  // while the other fields survive.
  const { stock, img, label } = option
  return skuId === undefined || skuId === ''
    ? undefined
    : { ...option, skuId, stock: readNumber(stock), img: readText(img), label: readText(label) }
}

/**
 * The fields that can stand at the top of a record and again inside its `return` and `exchange`.
 * Leaving those two out keeps the nesting one level deep.
 */
type Part = Omit<AfterSalesRecord, 'return' | 'exchange'>
const part = {
  id: readText,
  warningTitle: readText,
  warningText: readText,
  sellerInformation: readText,
  productImage: readText,
  productTitle: readText,
  productPrice: readText,
  // Sent back unchanged.
  productObj: (value: unknown): ProductObj | undefined => (value ? readRecord(value) : undefined),
  initialOptionsLabel: readText,
  initialOptions: options,
  quantityOptionsLabel: readText,
  quantityOptions: listOf(readQuantity),
  reasonOptionsLabel: readText,
  reasonOptionsSearch: readText,
  reasonOptions: listOf(recordOf<Reason>({ label: readText, causeId: readId, reasonId: readId })),
  commentLabel: readText,
  commentTitle: readText,
  bankTitle: readText,
  bankDescription: readText,
  bankOptionsLabel: readText,
  bankOptionsSearch: readText,
  bankOptions: listOf(
    recordOf<NonNullable<AfterSalesRecord['bankOptions']>[number]>({ label: readText, bankId: readId }),
  ),
  bankAgencyLabel: readText,
  bankAgencyDigitLabel: readText,
  bankAccountLabel: readText,
  bankAccountDigitLabel: readText,
  typeProductLabel: readText,
  typeProductOptions: options,
  variationLabel: readText,
  variationOptions: listOf(
    recordOf<Variation>({
      id: readText,
      label: readText,
      value: readText,
      secondaryVariationOptions: listOf(readReplacement),
    }),
  ),
  buttonLabel: readText,
  buttonType: readText,
  instructionHeader: readText,
  instructionTitle: readText,
  instructionBody: readText,
  messageErrorTitle: readText,
  messageErrorBody: readText,
}
const readPart = recordOf<Part>(part)

/** Reads the options for a line of an order. */
export const readAfterSales = listOf(
  recordOf<AfterSalesRecord>({ ...part, return: readPart, exchange: readPart }),
)

/** Reads the ways to send a parcel back. */
export const readPlanning = recordOf<CarrierPlanning>({
  id: readText,
  label: readText,
  hintCarrier: readText,
  buttonLabel: readText,
  carrierOptions: listOf(recordOf<CarrierOption>({ id: readText, label: readText, obj: asIs })),
})
