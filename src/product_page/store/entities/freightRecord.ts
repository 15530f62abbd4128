import type { DeliveryTime } from '../../../offers'

/** A way of delivery as quoted, with the texts that were made for it. */
export type ProductFreightOption = {
  readonly id?: string
  readonly price?: number
  readonly priceWithoutPromotion?: number
  readonly eta?: DeliveryTime | null
  /** 1 on the way that the back end recommends. */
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
  /** 0 when the page asked by itself, without the customer typing a postal code. */
  readonly typed?: number | boolean | string
  readonly message?: string
  readonly warning?: string
  /** What the quote's own experiment drew. */
  readonly experiment?: unknown
  readonly isSelectedFromAddresses?: boolean
  /** The type of the page that asked. */
  readonly origin?: string
  /** Whether a store delivers within hours. */
  readonly SFS?: boolean
}

/** What is known of a quote: on its way, answered or failed. */
export type FreightEntry = {
  readonly isLoading?: boolean
  /** The postal code that was asked for last, for whom, and at which prices. */
  readonly askedFor?: string
  readonly error?: unknown
  readonly options?: FreightQuote
  readonly message?: string
}
