/*
 * Turns a theme, variant and size into a heading's text style. Greys and font sizes come from the
 * brand named by `like`, while the primary colour and the strong look follow the theme's own
 * brand. A white `textColor` beats any other ink.
 */
import type { TextStyle } from 'react-native'
import type { BrandKey } from '../../core/brand'
import { fontSizeOf } from '../primitives/Text'
import type { Theme } from '../theme/theme'
import type { ByBrand } from '../tokens/byBrand'

export type TitleVariant = 'default' | 'primary' | 'decorative' | 'card'
export type TitleSize = 'sm' | 'md' | 'lg'

const levels = { sm: 'sm', md: 'md', lg: 'xl' } as const
/**
 * These variants ignore the size asked for, and having an entry here also keeps them from being
 * bold.
 */
const ownLevels = { decorative: 'sm', card: 'xs' } as const

/** The brand whose greys and sizes a heading takes, and its usual grey and weight. */
const headings: ByBrand<{ like: BrandKey; grey: 'dark' | 'darker'; isBold: boolean }> = {
  ovra: { like: 'ovra', grey: 'dark', isBold: true },
  teka: { like: 'teka', grey: 'dark', isBold: false },
  pilo: { like: 'pilo', grey: 'darker', isBold: false },
  vrun: { like: 'ovra', grey: 'dark', isBold: true },
}

/** A heading's colour, weight and size. */
export function titleLook(theme: Theme, variant: string, size: string): TextStyle {
  const { color } = theme
  const { like: brand, grey: usualGrey, isBold } = headings[theme.brand]
  const isStrong = theme.looks.strongTitles[theme.brand] && variant !== 'card'
  // The strong look goes first, so a decorative heading of `teka` is still "darker".
  const grey = isStrong ? 'darker' : variant === 'decorative' ? 'dark' : usualGrey
  const own = ownLevels[variant as keyof typeof ownLevels]
  const level = own ?? levels[size as TitleSize]
  // `vrun` borrows its greys from `ovra` but must keep its own primary, so this reads
  // `theme.brand` and not `brand`.
  const ink = variant === 'primary' ? color.primary[theme.brand] : color.grey[grey][brand]
  return {
    color: theme.textColor === 'white' ? color.white : ink,
    fontWeight: !own && (isStrong || isBold) ? 'bold' : 'normal',
    fontSize: level && fontSizeOf({ ...theme, brand }, level),
  }
}
