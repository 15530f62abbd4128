import {
  fieldsOf,
  listOf,
  mapOf,
  readNumber,
  readRecord,
  readText,
  readTexts,
  type Readers,
} from '../answers'

/** A product as listings draw it; money comes as finished text ("R$ 1.299,90"). */
export type ProductCellRecord = {
  prodId: string
  id?: string
  /** The variation's id. */
  productSku?: string
  /** The seller. */
  partnerId?: string
  name: string
  categorySlug?: string
  image?: string
  images?: string[]
  badgeImage?: string
  price?: string
  priceFrom?: string
  /** A line above the price; the former price when its type is "PRICE_FROM". */
  priceHeadline?: { type?: string; title?: string }
  discountBadgeText?: string
  /** Per cent by which a saved product has become cheaper. */
  favoriteDiscount?: number | string
  installment?: string
  bestPaymentOption?: {
    name?: string
    discount?: { rate?: string }
    cashback?: { value?: number; rate?: number }
  }
  rating?: number
  /** A text comes already formatted, such as "10.000". */
  numReviews?: number | string
  /** "true" when the product can be bought. */
  stock?: string
  sku?: { diff?: string }
  prime?: { rpPrime?: boolean; xpPrime?: boolean; primeIncluded?: boolean }
  stamps?: Record<string, boolean | undefined>
  conditions?: string[]
  launchingAt?: string
  isHardCover?: boolean
  isInternationalProduct?: boolean
  hasSuperCashback?: boolean
  showAdBadge?: boolean
  oneDayDeliveryStamp?: { deliveryText?: string; deliveryTime?: string }
  pickupStoreIncluded?: boolean
  pickupStoreExclusive?: boolean
  /** The offer behind the price, and what the product page needs to show the same one. */
  offerId?: string
  additionalInfo?: { buyboxToken?: string }
  /** Only when a single product is requested with its attributes; the description is markup. */
  description?: string
  attributes?: { name?: string; properties?: { name: string; value: string }[] }[]

  /** Added by the app: the ad that the product came with, and details that only some listings have. */
  adsInfo?: AdsInfo
  /** Where it leads in place of its product page. */
  link?: string
  linkUrl?: string
  finalDate?: string
  type?: string
  isFavorited?: boolean
}

/** The variation's id, which may also come as the `value` of a record. */
const readSku = (value: unknown) => readText(value) ?? readText(readRecord(value).value)

/** Whether something can be bought: "true" or "false". */
export const readStock = (value: unknown) => (typeof value === 'boolean' ? String(value) : readText(value))

export const productCellReaders: Readers<ProductCellRecord> = {
  prodId: readText,
  id: readText,
  productSku: readSku,
  partnerId: readText,
  name: readText,
  categorySlug: readText,
  image: readText,
  images: readTexts,
  badgeImage: readText,
  price: readText,
  priceFrom: readText,
  priceHeadline: fieldsOf({ type: readText, title: readText }),
  discountBadgeText: readText,
  favoriteDiscount: (value) => readNumber(value) ?? readText(value),
  installment: readText,
  bestPaymentOption: fieldsOf({
    name: readText,
    discount: fieldsOf({ rate: readText }),
    cashback: fieldsOf({ value: readNumber, rate: readNumber }),
  }),
  rating: readNumber,
  numReviews: (value) => (typeof value === 'string' ? value : readNumber(value)),
  stock: readStock,
  sku: fieldsOf({ diff: readText }),
  prime: mapOf(Boolean),
  stamps: mapOf(Boolean),
  conditions: readTexts,
  launchingAt: readText,
  oneDayDeliveryStamp: fieldsOf({ deliveryText: readText, deliveryTime: readText }),
  offerId: readText,
  additionalInfo: fieldsOf({ buyboxToken: readText }),
  description: readText,
  attributes: listOf({ name: readText, properties: listOf({ name: readText, value: readText }) }),
  link: readText,
  linkUrl: readText,
  finalDate: readText,
  type: readText,
}
/** Reads a product from its back end's answer. */
export const readProductCell = fieldsOf(productCellReaders)

/** A sponsored or recommended product: the beacon that counts its click, and parameters for its product page. */
export type AdsInfo = {
  id: string
  url?: string
  clickTrackingURL?: string
  queryString?: string
}
