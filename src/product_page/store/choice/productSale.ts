import type { OfferRecord, SkuRecord, Variations, VariationValues } from '../../../offers'

/** What is sold of a product, and what of it the customer has chosen. */
export type ProductSale = {
  readonly skus: readonly SkuRecord[]
  readonly variations: VariationValues
  readonly selectedVars: Variations
  readonly offers: readonly OfferRecord[]
}
