import type { DeliveryTime } from '../../../offers'

/** A delivery option in a quote, with its texts for the page. */
export type ProductFreightOption = {
  readonly id?: string
  readonly price?: number
  readonly priceWithoutPromotion?: number
  readonly eta?: DeliveryTime | null
  /** 1 for the option that the back end recommends. */
  readonly default?: number | boolean
  readonly crossDelivery?: boolean
  readonly warehouses?: readonly string[]
  readonly formattedDays?: string
  readonly formattedPrice?: string
  readonly formattedPriceWithoutPromotion?: string
  readonly formattedName?: string
  readonly formattedTotalPrice?: string
  readonly formattedDateRange?: { readonly textType: string; readonly textRange?: string }
}

export type FreightQuote = {
  readonly options?: readonly ProductFreightOption[]
  readonly id?: string
  readonly cep?: string
  /** 0 for automatic quotes, for which the customer typed no postal code. */
  readonly typed?: number | boolean | string
  readonly message?: string
  readonly warning?: string
  /** The variant of the freight service's own experiment. */
  readonly experiment?: unknown
  readonly isSelectedFromAddresses?: boolean
  /** The type of the page that requested the quote. */
  readonly origin?: string
  /** Whether a store delivers within hours. */
  readonly SFS?: boolean
}

/** The state of a quote: loading, answered or failed. */
export type FreightEntry = {
  readonly isLoading?: boolean
  /** The postal code, subscription and prices of the last request. */
  readonly askedFor?: string
  readonly error?: unknown
  readonly options?: FreightQuote
  readonly message?: string
}
