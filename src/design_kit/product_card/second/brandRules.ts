import type { ByBrand } from '../../tokens/byBrand'

/** Where the second generation of the card differs from brand to brand. */
export const brandRules: ByBrand<{ priceHeight: number; sealHeight: number; offerSealHeight: number }> = {
  ovra: { priceHeight: 23, sealHeight: 14, offerSealHeight: 14 },
  teka: { priceHeight: 21, sealHeight: 21, offerSealHeight: 21 },
  pilo: { priceHeight: 28, sealHeight: 28, offerSealHeight: 21 },
  vrun: { priceHeight: 23, sealHeight: 28, offerSealHeight: 14 },
}
