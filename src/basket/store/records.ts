import type { BffComponent, BffSessionMeta } from '../bff/protocol'

/** What the basket's back ends answer, as far as the basket reads it. Any of it may be missing. */

export type CartRecord = {
  id?: string
  lines?: CartLine[]
  total?: number
  /** Only carts of a partner's store have a minimum. */
  storeProperties?: { minimumValue?: number; missingValue?: number }
  pickUpInStore?: { eligible?: boolean; sellerId?: string | number }
  constraints?: CartConstraint[]
  suggestedCoupons?: unknown
}

type CartConstraint = {
  message?: string
  /** Ids of the lines that can't go together. */
  pickUpInStoreLines?: string[]
  shipFromStoreLines?: string[]
}

export type CartLine = {
  id: string
  productId?: string
  productSku?: string
  storeId?: string
  quantity?: number
  maxQuantity?: number
  condition?: string
  crossborder?: boolean
  pricing?: { from?: number; to?: number }
  services?: CartService[]
  additionalInfo?: {
    /** "true" for a line that a store ships. */
    SFS?: string
    giftTag?: string
    buyboxToken?: string
  }
  product?: CartLineProduct
}

export type CartLineProduct = {
  name?: string
  image?: string
  productType?: 'PHYSICAL' | 'VIRTUAL'
  sellerStoreId?: string | number
  store?: { name?: string; subscriptions?: string[] }
  preSale?: boolean
  launchingAt?: string
  isLarge?: boolean
  diffs?: { type?: string; value?: string }[]
}

export type CartService = { id?: string; productSku?: string; optionId?: string; salesPrice?: number }

export type StoreAddress = {
  zipCode?: string
  address?: string
  number?: string | number
  neighborhood?: string
  city?: string
  state?: string
}
/** A store where lines of the cart are picked up, or from which they are shipped. */
export type CartStore = {
  id?: string
  sellerId?: string | number
  name?: string
  address?: StoreAddress
  canPickUpInStore?: boolean
}
/** A store near a postal code, with what the delivery there offers. */
export type StoreWithFreight = CartStore & { freight?: FreightResult }

type Eta = {
  businessDays?: number | null
  hours?: number | null
  text?: string
  /** The product is on presale: the time counts from its launch. */
  presale?: boolean
}
export type FreightOption = {
  id: string
  default?: boolean
  price?: number
  priceWithoutPromotion?: number
  eta?: Eta
  products?: { sku?: string; storeId?: string; eta?: Eta }[]
  storeTypes?: string[]
  scheduleSlots?: { availableDays?: string[] }
  potentialPromotion?: { promotionId?: string }
}
export type FreightWarning = { code?: string; products?: { sku?: string }[] }
export type FreightResult = {
  id?: string
  cep?: string
  options?: FreightOption[]
  warnings?: FreightWarning[]
  errorCode?: string
}
export type AddressFreight = FreightResult & { addressId: string }
export type FreightPromotion = { ruleId?: string; description?: string }

/** One back end's part of an answer. */
export type AnswerPart<Result> = { details?: { success?: boolean }; result?: Result }
export type FreightAnswer = {
  freight?: { result?: FreightResult }
  promotedFreight?: { details?: { success?: boolean }[]; result?: FreightPromotion[] }
}

export type CustomerAddress = StoreAddress & {
  id: string
  recipientName?: string
  additionalInfo?: string
  main?: boolean
}

/** The order summary: what the cart costs, in which ways it can be paid. */
export type Summary = {
  products?: { quantity?: number; total?: number }
  previews?: SummaryPreview[]
  discounts?: { id?: string; amount?: number; title?: string }[]
  prime?: { price?: number; amount?: number }
  freight?: { amount?: number }
  total?: number
}
export type SummaryPreview = {
  paymentOptionId?: string
  /** Whether it is the price in instalments. */
  installment?: boolean
  amount?: number
  discount?: { sourceValue?: number }
  cashback?: number
  bestInstallment?: number
}

export type PrimePricing = { status?: string }

/** An answer of the checkout's session: its steps list their components as `data`, its screens as `components`. */
export type PaymentAnswer = {
  data?: BffComponent[]
  components?: BffComponent[]
  meta?: BffSessionMeta
  next?: string
  current?: string
}
