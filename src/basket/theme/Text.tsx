import { Text as PlatformText, type TextProps } from 'react-native'
import { useBasketTheme } from './BasketThemeProvider'

/** The basket's text. It ignores the system's font size, since the screens are laid out for one size. */
export function Text({ style, ...props }: TextProps) {
  const { fontFamily } = useBasketTheme()
  return (
    <PlatformText
      allowFontScaling={false}
      {...props}
      style={[{ fontFamily, fontSize: 16, color: '#666', flexShrink: 0 }, style]}
    />
  )
}
