export type Discount = { readonly rate?: number }
export type Cashback = { readonly rate?: number; readonly value?: number }

/** One way to pay in instalments; of the one-time payment, `value` is the price. */
export type InstallmentPlan = {
  readonly quantity: number
  readonly value: number
  readonly total?: number
  /** 0 for a plan without interest. */
  readonly interestRate?: number
  /** What the plan costs in all, in percent a year. */
  readonly annualCET?: number
  readonly discount?: Discount | null
  readonly cashback?: Cashback | null
  readonly primeDiscount?: boolean
}

/** What a way of paying costs; the first plan is the one-time payment. */
export type PaymentOption = {
  readonly price?: number
  readonly discount?: Discount | null
  readonly installments?: readonly InstallmentPlan[] | null
  readonly cashback?: Cashback | null
  readonly primeDiscount?: boolean
}

type OfferSeller = {
  readonly id?: string
  readonly name?: string
  readonly rating?: { readonly score?: number } | null
}

/** A seller's offer of a SKU; recommended products name SKU, seller and price directly. */
export type OfferRecord = {
  readonly id: string
  readonly condition?: string
  readonly salesPrice?: number
  readonly listPrice?: number
  readonly price?: number
  readonly skuId?: string
  readonly sellerId?: string
  readonly pricingId?: string
  readonly currency?: string
  /** How many are left, when few are. */
  readonly stockWarning?: number
  /** 1 when the group itself delivers for the seller. */
  readonly qarvEntregas?: number
  /** What a used piece looks like. */
  readonly description?: string
  readonly discount?: Discount | null
  readonly paymentOptions?: Readonly<Record<string, PaymentOption | null | undefined>> | null
  readonly stamps?: {
    readonly freight?: readonly string[] | null
    readonly event?: readonly unknown[] | null
  } | null
  readonly _embedded?: { readonly seller?: OfferSeller }
  readonly _links?: { readonly sku?: { readonly id?: string } }
}
