/*
 * Renders text whose look is settled in three layers: the plain look, then the preset, then the
 * single props. The names that come out of this are looked up in the theme, and the caller's
 * `style` goes on last, so it can override any of them.
 */
import { Text, type TextProps, type TextStyle } from 'react-native'
import { osName } from '../../platform/os'
import {
  groceryFontSize,
  groceryTheme,
  type GroceryColor,
  type GroceryFontSize,
  type GroceryFontWeight,
} from './groceryTheme'

/** The grocery's text, in the theme's sizes, weights and colours. */
export function Typography({
  preset,
  textAlign,
  textDecoration,
  overflow,
  style,
  ...props
}: TypographyProps) {
  // Without a preset nothing is spread, and the plain look stands.
  const look = { ...plain, ...(preset && presets[preset]) }
  const { fontSize = look.fontSize, fontWeight = look.fontWeight, color = look.color, ...rest } = props
  const { textTransform = look.textTransform, ...platform } = rest
  // The line height follows this size: 'title' is 18 with lines of 22, or 17 with lines of 21 on
  // screens up to 375 wide. A `fontSize` inside `style` leaves the line height as it was.
  const size = groceryFontSize(fontSize)
  return (
    <Text
      maxFontSizeMultiplier={1.2}
      {...platform}
      style={[
        base,
        {
          fontSize: size,
          lineHeight: Math.floor(size) + 4,
          fontWeight: groceryTheme.text.fontWeight[fontWeight],
          color: groceryTheme.colors[color],
          textTransform,
          textAlign,
          textDecorationLine: textDecoration,
          overflow,
        },
        style,
      ]}
    />
  )
}
type Look = {
  fontSize: GroceryFontSize
  fontWeight: GroceryFontWeight
  color: GroceryColor
  textTransform?: TextStyle['textTransform']
}
export type TypographyProps = TextProps &
  Partial<Look> & {
    preset?: keyof typeof presets
    textAlign?: TextStyle['textAlign']
    textDecoration?: TextStyle['textDecorationLine']
    overflow?: TextStyle['overflow']
  }

const plain: Look = { fontSize: 'info', fontWeight: 'regular', color: 'darkGrey' }
/**
 * `satisfies` checks each entry but keeps the keys exact, so `preset` accepts just these names.
 */
const presets = {
  headline: { color: 'black', fontSize: 'title', fontWeight: 'bold', textTransform: 'uppercase' },
  title: { color: 'darkGrey', fontSize: 'title', fontWeight: 'bold' },
  subtitle: { color: 'darkGrey', fontSize: 'subtitle', fontWeight: 'bold' },
  subtitle2: { color: 'darkGrey', fontSize: 'subtitle', fontWeight: 'regular' },
  body: { color: 'darkGrey', fontSize: 'info', fontWeight: 'regular' },
  caption: { color: 'black', fontSize: 'caption', fontWeight: 'bold' },
} satisfies Record<string, Look>

/** The system's font stands a little high on iOS. */
const base: TextStyle = { maxWidth: '100%', ...(osName === 'ios' && { marginTop: 2, marginBottom: -3 }) }
