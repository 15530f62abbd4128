import type { TextStyle } from 'react-native'
import { fontSizeOf } from '../primitives/Text'
import type { Theme } from '../theme/theme'

export type TitleVariant = 'default' | 'primary' | 'decorative' | 'card'
export type TitleSize = 'sm' | 'md' | 'lg'

const levels = { sm: 'sm', md: 'md', lg: 'xl' } as const
const ownLevels = { decorative: 'sm', card: 'xs' } as const

/** A heading's colour, weight and size. The brand vrun keeps ovra's headings, but for its primary colour. */
export function titleLook(theme: Theme, variant: string, size: string): TextStyle {
  const { color } = theme
  const brand = theme.brand === 'vrun' ? 'ovra' : theme.brand
  const isStrong = theme.looks.strongTitles[theme.brand] && variant !== 'card'
  const isDarker = isStrong || (brand === 'pilo' && variant !== 'decorative')
  const own = ownLevels[variant as keyof typeof ownLevels]
  const level = own ?? levels[size as TitleSize]
  const ink =
    variant === 'primary'
      ? color.primary[theme.brand]
      : (isDarker ? color.grey.darker : color.grey.dark)[brand]
  return {
    color: theme.textColor === 'white' ? color.white : ink,
    fontWeight: !own && (isStrong || brand === 'ovra') ? 'bold' : 'normal',
    fontSize: level && fontSizeOf({ ...theme, brand }, level),
  }
}
