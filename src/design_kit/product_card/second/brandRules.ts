import type { ByBrand } from '../../tokens/byBrand'

/** Where the second generation of the card differs from brand to brand. */
export const brandRules: ByBrand<{
  priceHeight: number
  sealHeight: number
  offerSealHeight: number
  /** Look of the badge of a coming release. */
  preSale: 'primary' | 'bordered'
  /** Behind a discount, where it isn't the kit's own green. */
  discountGreen?: string
  /** Marks the products that the brand recommends. */
  recommends: boolean
}> = {
  ovra: { priceHeight: 23, sealHeight: 14, offerSealHeight: 14, preSale: 'bordered', recommends: false },
  teka: { priceHeight: 21, sealHeight: 21, offerSealHeight: 21, preSale: 'bordered', recommends: false },
  pilo: { priceHeight: 28, sealHeight: 28, offerSealHeight: 21, preSale: 'primary', recommends: true },
  vrun: {
    priceHeight: 23,
    sealHeight: 28,
    offerSealHeight: 14,
    preSale: 'bordered',
    discountGreen: '#8fcb5d',
    recommends: false,
  },
}
