/*
 * Turns a theme, a variant and a size into the styles of a button, by looking them up in the
 * theme's own looks or, without those, in `buttonLooks`. Variant and size arrive as plain strings,
 * so a lookup may find nothing. An unknown name then yields no padding, shadow or ink, or a
 * default label level, rather than an exception.
 */
import type { ViewStyle } from 'react-native'
import type { Theme } from '../theme/theme'
import type { ByBrand } from '../tokens/byBrand'
import { buttonLooks, type ButtonSize, type ButtonVariant } from './buttonLooks'

const looksOf = ({ looks }: Theme) => looks.button ?? buttonLooks

const corners: ByBrand<number> = { ovra: 3, teka: 5, pilo: 0, vrun: 5 }

/** Fill, border and corners of a variant; a name outside the list has none. */
export const buttonBox = (theme: Theme, variant: string): ViewStyle => ({
  borderRadius: corners[theme.brand],
  ...looksOf(theme).boxes[variant as ButtonVariant]?.(theme),
})

/** The colour of label, icon and spinner. */
export const buttonInk = (theme: Theme, variant: string) =>
  looksOf(theme).inks[variant as ButtonVariant]?.(theme)

/** The variants whose label is bold. */
export const boldVariants: ByBrand<readonly string[]> = {
  ovra: ['primary', 'prime'],
  teka: [],
  pilo: [],
  vrun: [],
}

export const labelLevel = (theme: Theme, size: string) =>
  looksOf(theme).labels[size as ButtonSize]?.[theme.brand] ?? 'sm'

export function buttonPadding(theme: Theme, variant: string, size: string, extended: boolean): ViewStyle {
  const { brand } = theme
  const { paddings, smallPadding } = looksOf(theme)
  const { usual, extended: spread } = paddings[variant as ButtonVariant] ?? {}
  // Takes the place of the usual padding for a brand that lists it: in `buttonLooks`, pilo gets 12
  // above and below instead of 14. An extended button passes it over.
  const small = variant === 'primary' && size === 'sm' ? smallPadding[brand] : undefined
  const padding = extended ? spread?.[brand] : (small ?? usual?.[brand])
  if (!padding) return {}
  const [paddingTop, paddingRight, paddingBottom, paddingLeft] = padding
  return { paddingTop, paddingRight, paddingBottom, paddingLeft }
}

const shadowed: Partial<ByBrand<{ variants: string[]; level: 'xxs' | 'xs' }>> = {
  ovra: { variants: ['primary', 'prime'], level: 'xxs' },
  teka: { variants: ['primary', 'prime', 'default'], level: 'xs' },
}

export function buttonShadow(theme: Theme, variant: string, asked = false): ViewStyle {
  const { brand, elevation } = theme
  // Asking isn't enough: brand and variant must be in `shadowed` too. A default button can get a
  // shadow for teka but not for ovra, and pilo and vrun have none for any variant.
  const shadow = asked || looksOf(theme).hasShadow ? shadowed[brand] : undefined
  return shadow?.variants.includes(variant) ? { boxShadow: elevation[shadow.level][brand] } : {}
}
