/*
 * Writes a hint in the brand's dark grey, or in its error colour for the error variant.
 */
import { fontSizeOf, Text, type TextProps } from '../primitives/Text'
import { useTheme } from '../theme/theme'

/** The short line of help or error under a field. */
export function Hint({ theme: given, variant = 'default', style, ...props }: HintProps) {
  const theme = useTheme(given)
  const { color, brand } = theme
  // `style` is applied after this colour, so a caller can override it, as `TextField` does for a
  // hint without an error.
  const ink = variant === 'error' ? color.error.medium : color.grey.dark
  return (
    <Text
      {...props}
      theme={theme}
      style={[{ color: ink[brand], fontSize: fontSizeOf(theme, 'xxs') }, style]}
    />
  )
}
type HintProps = TextProps & { variant?: 'default' | 'error' }
