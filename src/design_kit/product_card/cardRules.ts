import type { ByBrand } from '../tokens/byBrand'

/** Where both generations of the card differ from brand to brand. */
export const cardRules: ByBrand<{
  /** The conditions that a product is sold in. */
  showsConditions: boolean
  /** The seal of an offer for subscribers. */
  showsOfferPrime: boolean
  /** Bold words above the price. */
  strongInfo: boolean
}> = {
  ovra: { showsConditions: false, showsOfferPrime: true, strongInfo: true },
  teka: { showsConditions: false, showsOfferPrime: true, strongInfo: true },
  pilo: { showsConditions: false, showsOfferPrime: true, strongInfo: false },
  vrun: { showsConditions: true, showsOfferPrime: false, strongInfo: true },
}
