import type { ByBrand } from '../../tokens/byBrand'
import type { Level } from '../../tokens/sizes'

/** Where the first generation of the card differs from brand to brand. */
export const brandRules: ByBrand<{
  infoLevel: Level
  priceHeight: number
  seal: { width: number; height: number }
  offerSealHeight: number
}> = {
  ovra: { infoLevel: 'xxs', priceHeight: 26, seal: { width: 40, height: 14 }, offerSealHeight: 14 },
  teka: { infoLevel: 'xxs', priceHeight: 21, seal: { width: 40, height: 21 }, offerSealHeight: 19 },
  pilo: { infoLevel: 'xs', priceHeight: 28, seal: { width: 40, height: 28 }, offerSealHeight: 21 },
  vrun: { infoLevel: 'xxs', priceHeight: 23, seal: { width: 40, height: 14 }, offerSealHeight: 14 },
}
