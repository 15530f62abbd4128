/*
 * Sets the words of a heading in the colour, size and weight that the variant, the brand and the
 * open state call for. The "terciary" variant is treated as a number: right-aligned, larger and
 * with a fixed weight.
 */
import type { StyleProp, TextStyle } from 'react-native'
import { fontSizeOf, Text } from '../primitives/Text'
import { caseOf } from '../theme/caseOf'
import type { Theme } from '../theme/theme'
import { tabLook } from './tabLooks'

/** The words of a heading. */
export function TabTitle({ theme, variant, active, hidden, style, children }: TabTitleProps) {
  const { color, brand, looks } = theme
  const isNumber = variant === 'terciary'
  const grey = isNumber ? color.grey.medium : color.grey.dark
  const weight = looks.tabStrong[brand] ? 'bold' : 'normal'
  // Later styles win: transparent replaces the colour when the title is hidden, and the caller's
  // `style` can override both.
  return (
    <Text
      theme={theme}
      android_hyphenationFrequency="full"
      textAlign={isNumber ? 'right' : 'center'}
      style={[
        {
          color: (active ? color.primary : grey)[brand],
          fontSize: isNumber ? fontSizeOf(theme, 'lg') : tabLook(variant).titleSize,
          fontWeight: isNumber ? '800' : weight,
          maxWidth: '100%',
        },
        hidden && { color: 'transparent' },
        style,
      ]}
    >
      {caseOf(theme, children, 'custom')}
    </Text>
  )
}
type TabTitleProps = {
  theme: Theme
  variant: string
  active: boolean
  hidden: boolean
  style?: StyleProp<TextStyle>
  /**
   * A plain string, because `caseOf` may change its letters for the theme.
   */
  children: string
}
