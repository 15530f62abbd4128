import type { ByBrand } from '../../tokens/byBrand'
import type { Level } from '../../tokens/sizes'

/** Where the first generation of the card differs from brand to brand. */
export const brandRules: ByBrand<{
  infoLevel: Level
  priceHeight: number
  seal: { width: number; height: number }
  offerSealHeight: number
  /** The badges stand below the stars, not beside them. */
  badgesBelow: boolean
  /** Look of the badge that a tag brings; without one it doesn't show. */
  tag?: 'default' | 'bordered'
  /** The frame of a coming release, where it isn't the badge's own. */
  preSaleFrame?: 'secondary'
  showsPickup: boolean
  showsInternational: boolean
}> = {
  ovra: {
    infoLevel: 'xxs',
    priceHeight: 26,
    seal: { width: 40, height: 14 },
    offerSealHeight: 14,
    badgesBelow: true,
    tag: 'default',
    showsPickup: true,
    showsInternational: true,
  },
  teka: {
    infoLevel: 'xxs',
    priceHeight: 21,
    seal: { width: 40, height: 21 },
    offerSealHeight: 19,
    badgesBelow: false,
    tag: 'default',
    showsPickup: false,
    showsInternational: true,
  },
  pilo: {
    infoLevel: 'xs',
    priceHeight: 28,
    seal: { width: 40, height: 28 },
    offerSealHeight: 21,
    badgesBelow: false,
    tag: 'bordered',
    preSaleFrame: 'secondary',
    showsPickup: false,
    showsInternational: true,
  },
  vrun: {
    infoLevel: 'xxs',
    priceHeight: 23,
    seal: { width: 40, height: 14 },
    offerSealHeight: 14,
    badgesBelow: false,
    showsPickup: false,
    showsInternational: false,
  },
}
