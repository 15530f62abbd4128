/** A discount that a customer activates in the app and gets at the till of a store. */
export type KelmOfferRecord = {
  code: string
  description?: string
  image?: string
  /** With its per cent sign, as "30%". */
  totalDiscount?: string
  priceFrom?: number
  priceTo?: number
  endDate?: string
  limitMessage?: string
  segments?: string[]
  activated?: boolean
  /** The same, as another back end names it. */
  offerActivationStatus?: boolean
  [more: string]: unknown
}
