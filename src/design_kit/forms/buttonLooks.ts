/*
 * Holds the colours, borders, label sizes and paddings of buttons as tables by variant or size,
 * then by brand. Colours are functions, since they draw on the palette of the theme that is passed
 * in; sizes and paddings are plain data. `buttonLooks` gathers the tables into the set that
 * `buttonStyles.ts` reads when a theme brings none of its own.
 */
import type { ViewStyle } from 'react-native'
import type { BrandKey } from '../../core/brand'
import type { ByBrand } from '../tokens/byBrand'
import type { color } from '../tokens/color'
import type { Level } from '../tokens/sizes'

export type ButtonVariant = 'default' | 'primary' | 'simple' | 'decorative' | 'prime' | 'fakeButton'
export type ButtonSize = 'sm' | 'md' | 'lg'

/**
 * The radius of 3 wins over the brand's corner in `buttonBox`, which spreads the box last: an
 * outlined vrun button gets 3 instead of 5.
 */
const outline = (borderColor: string | undefined, borderWidth = 2): ViewStyle => ({
  backgroundColor: 'white',
  borderColor,
  borderWidth,
  borderRadius: 3,
})
const filledWith = (backgroundColor: string): ViewStyle => ({ backgroundColor })

const boxes: ButtonLooks['boxes'] = {
  default: ({ brand, color }) =>
    ({
      ovra: outline(color.primary.ovra),
      teka: filledWith('#00adef'),
      pilo: filledWith('#dedede'),
      vrun: filledWith(color.tertiary.vrun),
    })[brand],
  // Starts from the palette's primary colours and replaces those of ovra and teka; pilo and vrun
  // keep theirs.
  primary: ({ brand, color }) => ({
    backgroundColor: { ...color.primary, ovra: '#e60014', teka: '#40cd28' }[brand],
  }),
  prime: ({ brand, color }) =>
    ({
      ovra: filledWith('#fffa19'),
      teka: filledWith('#ffcc00'),
      pilo: filledWith(color.secondary.pilo),
      vrun: outline(color.warning.medium.vrun),
    })[brand],
  simple: ({ brand, color }) => ({
    backgroundColor: 'white',
    borderColor: { ovra: '#ccc', teka: '#ccc', pilo: color.primary.pilo, vrun: '#999' }[brand],
    borderWidth: { ovra: 1, teka: 1, pilo: 1, vrun: 2 }[brand],
  }),
  decorative: ({ brand, color }) => outline(color.primary[brand]),
  fakeButton: () => ({ backgroundColor: 'white' }),
}

/**
 * Has to fit `boxes` brand by brand: a prime vrun button is white with a border, so its ink is the
 * border's colour, while the filled teka one takes white.
 */
const inks: ButtonLooks['inks'] = {
  primary: () => 'white',
  default: ({ brand, color }) =>
    ({ ovra: color.primary.ovra, teka: 'white', pilo: color.grey.dark.pilo, vrun: 'white' })[brand],
  simple: ({ brand, color: { grey, primary } }) =>
    ({ ovra: grey.medium.ovra, teka: grey.medium.teka, pilo: primary.pilo, vrun: grey.medium.vrun })[brand],
  decorative: ({ brand, color }) => color.primary[brand],
  prime: ({ brand, color }) =>
    ({ ovra: color.grey.dark.ovra, teka: 'white', pilo: 'white', vrun: color.warning.medium.vrun })[brand],
  fakeButton: ({ brand, color }) => color.primary[brand],
}

/**
 * The same size can mean another level per brand: `sm` is "xxs" for ovra but "md" for vrun.
 */
const labels: ButtonLooks['labels'] = {
  sm: { ovra: 'xxs', teka: 'xxs', pilo: 'xxs', vrun: 'md' },
  md: { ovra: 'sm', teka: 'sm', pilo: 'sm', vrun: 'lg' },
  lg: { ovra: 'lg', teka: 'xl', pilo: 'lg', vrun: 'xl' },
}

/**
 * The order matters, as `buttonPadding` unpacks by position: [12, 15, 11, 15] has 11 at the
 * bottom.
 */
type Padding = readonly [top: number, right: number, bottom: number, left: number]
/**
 * Shared by several variants, so a change here reaches the extended form of primary, prime and
 * fakeButton, that of default for the brands other than ovra, and the vrun entries of simple and
 * decorative.
 */
const wide: ByBrand<Padding> = {
  ovra: [14, 55, 14, 55],
  teka: [14, 55, 14, 55],
  pilo: [14, 55, 14, 55],
  vrun: [14, 45, 14, 45],
}
const filled: ByBrand<Padding> = {
  ovra: [14, 12, 13, 12],
  teka: [14, 12, 14, 12],
  pilo: [14, 12, 14, 12],
  vrun: [14, 14, 14, 14],
}
const paddings: ButtonLooks['paddings'] = {
  default: {
    usual: { ovra: [12, 15, 11, 15], teka: [13, 12, 13, 12], pilo: [13, 12, 13, 12], vrun: [14, 12, 14, 12] },
    extended: { ...wide, ovra: [12, 59, 12, 59] },
  },
  primary: { usual: filled, extended: wide },
  prime: { usual: filled, extended: wide },
  fakeButton: { usual: filled, extended: wide },
  simple: {
    usual: { ovra: [12, 11, 12, 11], teka: [13, 12, 13, 12], pilo: [13, 12, 13, 12], vrun: [12, 12, 12, 12] },
    extended: { ovra: [13, 55, 13, 55], teka: [13, 55, 13, 55], pilo: [13, 55, 13, 55], vrun: wide.vrun },
  },
  decorative: {
    usual: { ovra: [8, 10, 10, 10], teka: [8, 10, 10, 10], pilo: [8, 10, 10, 10], vrun: [10, 10, 10, 10] },
    extended: { ovra: [12, 55, 12, 55], teka: [13, 55, 13, 55], pilo: [13, 55, 13, 55], vrun: wide.vrun },
  },
}

/** What one release of the kit draws buttons with. */
export const buttonLooks: ButtonLooks = {
  hasShadow: false,
  boxes,
  inks,
  labels,
  paddings,
  smallPadding: { pilo: [12, 12, 12, 12] },
}
/** What a button's colours depend on. */
type Paint = { brand: BrandKey; color: typeof color }
/**
 * A theme's own set takes the place of `buttonLooks` as a whole; nothing is merged in, so it has
 * to bring each of these tables.
 */
export type ButtonLooks = {
  /** Buttons stand off their ground without being asked to. */
  hasShadow: boolean
  boxes: Record<ButtonVariant, (paint: Paint) => ViewStyle>
  inks: Record<ButtonVariant, (paint: Paint) => string>
  labels: Record<ButtonSize, ByBrand<Level>>
  paddings: Record<ButtonVariant, { usual: ByBrand<Padding>; extended: ByBrand<Padding> }>
  /** Of small primary buttons. */
  smallPadding: Partial<ByBrand<Padding>>
}
