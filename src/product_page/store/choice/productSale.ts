import type { OfferRecord, SkuRecord, Variations, VariationValues } from '../../../offers'

/** The SKUs and offers of a product, with the variations that the customer has chosen. */
export type ProductSale = {
  readonly skus: readonly SkuRecord[]
  readonly variations: VariationValues
  readonly selectedVars: Variations
  readonly offers: readonly OfferRecord[]
}
