import { readNumber, readRecord, readRecords, readText, readTexts, type Given } from '../answers'
import { each, readFields, texts, within, type Readers } from './readFields'

/** A product as listings draw it; money comes as finished text ("R$ 1.299,90"). */
export type ProductCellRecord = {
  prodId: string
  id?: string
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
  numReviews?: number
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
  /** Only of a single product that is asked for with its attributes; the description is markup. */
  description?: string
  attributes?: { name?: string; properties?: { name: string; value: string }[] }[]

  /** The app's own additions: the ad that the product came with, and what some listings know of it. */
  adsInfo?: AdsInfo
  /** Where it leads in place of its product page. */
  link?: string
  linkUrl?: string
  finalDate?: string
  type?: string
  isFavorited?: boolean
}

const attribute: Readers = {
  ...texts('name'),
  properties: (value) => readRecords(value, (one) => readFields(one, texts('name', 'value'))),
}
const fields: Readers = {
  ...texts('prodId', 'id', 'productSku', 'partnerId', 'name', 'categorySlug', 'image', 'badgeImage', 'price'),
  ...texts('priceFrom', 'discountBadgeText', 'installment', 'launchingAt', 'offerId', 'description'),
  ...texts('link', 'linkUrl', 'finalDate', 'type'),
  ...each(readNumber, 'rating', 'numReviews'),
  ...each(readTexts, 'images', 'conditions'),
  ...each(readRecord, 'prime', 'stamps'),
  stock: (value) => (typeof value === 'boolean' ? String(value) : readText(value)),
  favoriteDiscount: (value) => readNumber(value) ?? readText(value),
  priceHeadline: within(texts('type', 'title')),
  sku: within(texts('diff')),
  oneDayDeliveryStamp: within(texts('deliveryText', 'deliveryTime')),
  additionalInfo: within(texts('buyboxToken')),
  bestPaymentOption: within({
    ...texts('name'),
    discount: within(texts('rate')),
    cashback: within(each(readNumber, 'value', 'rate')),
  }),
  attributes: (value) => readRecords(value, (one) => readFields(one, attribute)),
}

/** A product as its back end tells of it. */
export const readProductCell = (record: Given) => readFields(record, fields) as ProductCellRecord

/** A sponsored or recommended product: the beacon that counts its click, and parameters for its product page. */
export type AdsInfo = {
  id: string
  url?: string
  clickTrackingURL?: string
  queryString?: string
}
