/*
 * Describes the answers of the back ends as tables of fields, with a reader for each field. Small
 * readers are nested in larger ones, up to the exported readers for the cart, quotes, addresses,
 * stores and the summary. The tables are evaluated when the module loads, so a reader must be
 * declared above the tables that use it: `readLines` before `readCart`, and `readFreight` before
 * `readQuotes`.
 */
import { fieldsOf, listOf, readNumber, readRecords, readText, readTexts } from '../../core/answers'
import type {
  CartLine,
  CartRecord,
  CartStore,
  CustomerAddress,
  FreightAnswer,
  FreightOption,
  FreightPromotion,
  FreightResult,
  StoreAddress,
  Summary,
} from './records'

/** Readers for the answers of the basket's back ends, so that every value in its store has the declared type. */

const eta = { eta: fieldsOf({ businessDays: readNumber, hours: readNumber, text: readText }) }

/**
 * The seller is split over two places: the line itself has the store's id, the product has the
 * store's name and subscriptions.
 */
const readLines = listOf<CartLine>({
  id: readText,
  productId: readText,
  productSku: readText,
  storeId: readText,
  quantity: readNumber,
  maxQuantity: readNumber,
  condition: readText,
  pricing: fieldsOf({ from: readNumber, to: readNumber }),
  services: listOf({ id: readText, productSku: readText, optionId: readText, salesPrice: readNumber }),
  additionalInfo: fieldsOf({}),
  product: fieldsOf({
    name: readText,
    image: readText,
    store: fieldsOf({ name: readText, subscriptions: readTexts }),
    launchingAt: readText,
    diffs: listOf({ type: readText, value: readText }),
  }),
})

export const readCart = fieldsOf<CartRecord>({
  id: readText,
  lines: readLines,
  total: readNumber,
  storeProperties: fieldsOf({ minimumValue: readNumber, missingValue: readNumber }),
  pickUpInStore: fieldsOf({}),
  constraints: listOf({ message: readText, pickUpInStoreLines: readTexts, shipFromStoreLines: readTexts }),
})

/**
 * The option's `id` ties this answer to the customer's choice: the freight slice keeps nothing
 * else of an option, and the selectors look it up here by that id. The delivery time has the same
 * shape for an option and for its single products, hence the shared `eta`.
 */
const readFreight = fieldsOf<FreightResult>({
  id: readText,
  cep: readText,
  errorCode: readText,
  options: listOf<FreightOption>(
    {
      id: readText,
      price: readNumber,
      priceWithoutPromotion: readNumber,
      ...eta,
      products: listOf({ sku: readText, storeId: readText, ...eta }),
      storeTypes: readTexts,
      scheduleSlots: fieldsOf({ availableDays: readTexts }),
      potentialPromotion: fieldsOf({ promotionId: readText }),
    },
    'id',
  ),
  warnings: listOf({ code: readText, products: listOf({ sku: readText }) }),
})
/**
 * `ruleId` is what `getFreightPotencialPromotion` compares with the `promotionId` of an option's
 * potential promotion to find the description.
 */
const readPromotions = listOf<FreightPromotion>({ ruleId: readText, description: readText })

/** Quotes for several places. */
export const readFreights = (value: unknown) => readRecords(value, readFreight)
/**
 * Both parts have a `result`, but of different kinds: the first is one quote, the second a list of
 * promotions.
 */
export const readQuotes = fieldsOf<FreightAnswer>({
  freight: fieldsOf({ result: readFreight }),
  promotedFreight: fieldsOf({ details: listOf({}), result: readPromotions }),
})

/**
 * Shared by the addresses of customers and stores, so a field added here reaches `readAddress`,
 * `readAddresses`, `readStoreAddress` and, through the last, `readStores`.
 */
const place = {
  zipCode: readText,
  address: readText,
  number: readText,
  neighborhood: readText,
  city: readText,
  state: readText,
}
const customerAddress = { ...place, id: readText, recipientName: readText, additionalInfo: readText }
export const readAddress = fieldsOf<CustomerAddress>(customerAddress)
export const readAddresses = listOf<CustomerAddress>(customerAddress, 'id')
export const readStoreAddress = fieldsOf<StoreAddress>(place)
/**
 * When a store is selected, the freight slice takes its `id` as the selected store and the
 * `zipCode` of its address as the postal code.
 */
export const readStores = listOf<CartStore>({ id: readText, name: readText, address: readStoreAddress })

/**
 * `getSummaryPreviews` compares the previews with `total`, and offers no payment method if that is
 * missing.
 */
export const readSummary = fieldsOf<Summary>({
  total: readNumber,
  products: fieldsOf({ quantity: readNumber, total: readNumber }),
  previews: listOf({
    paymentOptionId: readText,
    amount: readNumber,
    discount: fieldsOf({ sourceValue: readNumber }),
    cashback: readNumber,
    bestInstallment: readNumber,
  }),
  discounts: listOf({ id: readText, amount: readNumber, title: readText }),
  prime: fieldsOf({ price: readNumber, amount: readNumber }),
  freight: fieldsOf({ amount: readNumber }),
})
