import type { ViewStyle } from 'react-native'
import type { ButtonLooks } from '../forms/buttonLooks'
import { everyBrand, type ByBrand } from '../tokens/byBrand'
import { elevation } from '../tokens/sizes'

type Case = 'lowercase' | 'uppercase' | 'none'

/** The case that each brand writes its labels in, and its headings ("custom"). */
export const textTransform: Record<'default' | 'custom', ByBrand<Case>> = {
  default: { ovra: 'lowercase', teka: 'none', pilo: 'uppercase', vrun: 'uppercase' },
  custom: { ovra: 'lowercase', teka: 'none', pilo: 'none', vrun: 'none' },
}

/** What the kit's components draw otherwise from one release to the next: plain values, or tables by brand. */
export const looks: Looks = {
  missingIcons: everyBrand([]),
  alertError: { ...everyBrand('icon-close'), vrun: 'icon-alert-error' },
  alertTitleAbove: false,
  badgeFrame: { pilo: 'black' },
  badgeStrong: { teka: true },
  stampCorners: { ovra: 4, teka: 5, pilo: 2, vrun: 4 },
  stampGround: {},
  cardFrame: { teka: { borderRadius: 5, boxShadow: elevation.xxs.teka } },
  linkGrey: { ovra: 'dark', teka: 'darker', pilo: 'dark', vrun: 'darker' },
  navigationBar: { height: 15, ground: { pilo: '#FF7C00' } },
  pictureCorners: {},
  strongTitles: { teka: true },
  namedTime: { pilo: true },
  radiosInRow: false,
  radioAlign: false,
  tabsFitText: false,
  tabStrong: { teka: true },
  tabsWithoutIcons: [],
  productCard: {
    countsReviews: false,
    infoGrey: 'default',
    fillsEmptyInfo: false,
    pickup: 'pegue ou receba',
    pickupHidesOffer: true,
    conditionLetters: false,
    ruledLines: { pilo: true },
    preSale: {},
  },
}

type Some<Value> = Partial<ByBrand<Value>>
type Looks = {
  /** Names that draw nothing. */
  missingIcons: ByBrand<readonly string[]>
  /** A table in place of the buttons' own. */
  button?: ButtonLooks
  alertError: ByBrand
  alertTitleAbove: boolean
  /** Colour of a "bordered" badge and its text, where it isn't grey. */
  badgeFrame: Some<string>
  badgeStrong: Some<boolean>
  stampCorners: ByBrand<number>
  /** Where a stamp isn't green. */
  stampGround: Some<string>
  /** What sets a "primary" card off beyond its margins. */
  cardFrame: Some<ViewStyle>
  linkGrey: ByBrand<'dark' | 'darker'>
  /** Of a dialog that is a page: the room above and below its title, and its colour where that isn't the brand's. */
  navigationBar: { height: number; ground: Some<string> }
  pictureCorners: Some<number>
  /** Bold capitals, of a darker grey. */
  strongTitles: Some<boolean>
  /** A countdown names its units: "3h 07m 59s". */
  namedTime: Some<boolean>
  /** Radios of a group stand beside each other, unless it says otherwise. */
  radiosInRow: boolean
  /** A radio's `align` can set its mark at the label's top. */
  radioAlign: boolean
  /** Headings that don't share the bar are as wide as their text. */
  tabsFitText: boolean
  tabStrong: Some<boolean>
  /** The variants whose headings show no icon. */
  tabsWithoutIcons: readonly string[]
  /** Of the card's first generation. */
  productCard: {
    /** The stars stand with the number of reviews, also on a coming release. */
    countsReviews: boolean
    infoGrey: 'default' | 'dark'
    /** An empty line above the price gives way to the list price, too. */
    fillsEmptyInfo: boolean
    /** The words before "hoje!". */
    pickup: string
    pickupHidesOffer: boolean
    /** Letters over the picture in place of tags below it. */
    conditionLetters: boolean
    /** Wallet and brand card are ruled off from the lines above, without a ground of their own. */
    ruledLines: Some<boolean>
    /** The badge of a coming release, where it isn't "bordered". */
    preSale: Some<'primary'>
  }
}
