/*
 * Works out the look of a badge from theme and variant: `badgePadding` gives its sides, `badgeBox`
 * its ground and frame, `badgeInk` its label. Each reads a table by variant or brand, and the
 * release's `looks` can replace single colours for a brand. Box and ink are looked up separately,
 * so a new variant needs an entry in both tables.
 */
import type { TextStyle, ViewStyle } from 'react-native'
import type { Theme } from '../theme/theme'
import type { ByBrand } from '../tokens/byBrand'

export type BadgeVariant = 'default' | 'primary' | 'bordered' | 'stamp'

const sides: ByBrand<{ usual: number; besideArrow: number }> = {
  ovra: { usual: 5, besideArrow: 18 },
  teka: { usual: 6, besideArrow: 18 },
  pilo: { usual: 5, besideArrow: 20 },
  vrun: { usual: 5, besideArrow: 18 },
}

/**
 * Only the left side widens for an arrow: for `teka` the sides are 18 and 6 with one, 6 and 6
 * without.
 */
export function badgePadding({ brand }: Theme, arrow = false): ViewStyle {
  const { usual, besideArrow } = sides[brand]
  return { paddingLeft: arrow ? besideArrow : usual, paddingRight: usual }
}

/**
 * Which green a stamp takes, and the weight of its label; a brand without a weight leaves that to
 * the label's other styles.
 */
const stamps: ByBrand<{ green: 'medium' | 'dark'; weight?: '900' }> = {
  ovra: { green: 'dark', weight: '900' },
  teka: { green: 'medium' },
  pilo: { green: 'medium' },
  vrun: { green: 'dark', weight: '900' },
}

const boxes: Record<BadgeVariant, (theme: Theme) => ViewStyle> = {
  default: ({ brand, color }) => ({ backgroundColor: color.grey.lighter[brand] }),
  primary: ({ brand, color }) => ({ backgroundColor: color.primary[brand] }),
  // Frame and label share the `badgeFrame` colour where a brand has one. Otherwise they differ:
  // for `ovra` the frame is the light grey #ccc and the label the dark #666.
  bordered: ({ brand, color, looks }) => ({
    backgroundColor: 'white',
    borderWidth: 1,
    borderColor: looks.badgeFrame[brand] ?? color.grey.light[brand],
    borderRadius: 3,
  }),
  // The release's `stampGround` goes before the green. Where it names no colour, `ovra` gets its
  // dark green #66CE02 and `teka` its medium #40cd28.
  stamp: ({ brand, color, looks }) => ({
    flexDirection: 'row',
    flexShrink: 1,
    alignSelf: 'flex-end',
    backgroundColor: looks.stampGround[brand] ?? color.success[stamps[brand].green][brand],
    borderRadius: looks.stampCorners[brand],
  }),
}

/** Fill, border and corners; a variant outside the list looks like the default one. */
export const badgeBox = (theme: Theme, variant: string) =>
  (boxes[variant as BadgeVariant] ?? boxes.default)(theme)

/**
 * Unlike the box, a variant outside this table gets no ink at all, so the label keeps its own
 * style.
 */
const inks: Record<BadgeVariant, (theme: Theme) => TextStyle> = {
  default: ({ brand, color, looks }) =>
    looks.badgeStrong[brand] ? { color: color.grey.darker[brand], fontWeight: 'bold' } : {},
  primary: () => ({ color: 'white' }),
  bordered: ({ brand, color, looks }) => ({
    color: looks.badgeFrame[brand] ?? color.grey.dark[brand],
    fontWeight: 'bold',
  }),
  stamp: ({ brand }) => ({ color: 'white', fontWeight: stamps[brand].weight }),
}

/** What the variant sets of its label's colour and weight. */
export const badgeInk = (theme: Theme, variant: string) => inks[variant as BadgeVariant]?.(theme)
