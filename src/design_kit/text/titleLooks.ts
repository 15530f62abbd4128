import type { TextStyle } from 'react-native'
import { fontSizeOf } from '../primitives/Text'
import type { Theme } from '../theme/theme'

export type TitleVariant = 'default' | 'primary' | 'decorative' | 'card'
export type TitleSize = 'sm' | 'md' | 'lg'

/** The grey of each variant; "primary" alone takes the brand's colour. */
const greys = {
  default: { ovra: 'dark', teka: 'darker', pilo: 'darker' },
  decorative: { ovra: 'dark', teka: 'darker', pilo: 'dark' },
  card: { ovra: 'dark', teka: 'dark', pilo: 'darker' },
} as const
const levels = { sm: 'sm', md: 'md', lg: 'xl' } as const
const ownLevels = { decorative: 'sm', card: 'xs' } as const

/** A heading's colour, weight and size. The brand vrun keeps ovra's headings, but for its primary colour. */
export function titleLook(theme: Theme, variant: string, size: string): TextStyle {
  const { color } = theme
  const brand = theme.brand === 'vrun' ? 'ovra' : theme.brand
  const grey = (greys[variant as keyof typeof greys] ?? greys.default)[brand]
  const own = ownLevels[variant as keyof typeof ownLevels]
  const level = own ?? levels[size as TitleSize]
  const ink = variant === 'primary' ? color.primary[theme.brand] : color.grey[grey][brand]
  return {
    color: theme.textColor === 'white' ? color.white : ink,
    fontWeight: own || brand === 'pilo' ? 'normal' : 'bold',
    fontSize: level && fontSizeOf({ ...theme, brand }, level),
  }
}
