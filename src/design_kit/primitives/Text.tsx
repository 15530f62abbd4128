/*
 * Draws the platform's text in a look worked out from the theme. The theme, the ink and the size
 * level are resolved first, then laid into one list of styles in which a later entry wins over an
 * earlier one. The caller's style stands last and so overrides everything the props have set.
 */
import { Text as PlatformText, type TextProps as PlatformProps, type TextStyle } from 'react-native'
import { onPhone, type Responsive } from '../theme/responsive'
import { spacingStyle, type SpacingProps } from '../theme/spacingStyle'
import { useTheme, type DesignTheme, type Theme } from '../theme/theme'
import { atLevel, px, type Level } from '../tokens/sizes'

/** Text in the brand's sizes and colours. */
export function Text(props: TextProps) {
  const { theme: given, color = 'default', size, textAlign = 'left', strong, italic, ...rest } = props
  const { lineThrough, hidden, extended, style, ...platform } = rest
  const theme = useTheme(given)
  const ink = inkOf(theme, color)
  // Undefined when no level applies to a phone. The font size is then left out, so a text nested
  // in another keeps the size of the outer one.
  const level = onPhone(size)
  // The order matters: the margin of 0 gives way to the spacing levels after it, and `hidden`
  // comes after `extended`, whose display "flex" would otherwise show the text again.
  return (
    <PlatformText
      allowFontScaling={false}
      {...platform}
      style={[
        { margin: 0, textAlign: onPhone(textAlign) },
        spacingStyle(theme, platform),
        extended && wide,
        level && { fontSize: fontSizeOf(theme, level) },
        { color: ink },
        strong && { fontWeight: 'bold' },
        italic && { fontStyle: 'italic' },
        lineThrough && { textDecorationLine: 'line-through', textDecorationColor: ink },
        hidden && { display: 'none' },
        style,
      ]}
    />
  )
}
export type TextProps = PlatformProps &
  SpacingProps & {
    /**
     * Any string is accepted, while editors still suggest the known names.
     */
    color?: Ink | (string & {})
    size?: Responsive<Level>
    textAlign?: Responsive<NonNullable<TextStyle['textAlign']>>
    strong?: boolean
    italic?: boolean
    lineThrough?: boolean
    hidden?: boolean
    extended?: boolean
    theme?: DesignTheme
  }

const wide: TextStyle = { display: 'flex', flexBasis: '100%', width: '100%' }

/**
 * Functions of the theme, since a colour is looked up by brand at drawing time; white alone is the
 * same for all brands.
 */
const inks = {
  primary: ({ color, brand }: Theme) => color.primary[brand],
  green: ({ color, brand }: Theme) => color.success.medium[brand],
  blue: ({ color, brand }: Theme) => color.info.medium[brand],
  light: ({ color, brand }: Theme) => color.grey.light[brand],
  medium: ({ color, brand }: Theme) => color.grey.medium[brand],
  dark: ({ color, brand }: Theme) => color.grey.darker[brand],
  white: ({ color }: Theme) => color.white,
  default: ({ color, brand }: Theme) => color.grey.dark[brand],
}
type Ink = keyof typeof inks

/**
 * A name without an entry, such as "pink", gets the default ink instead of failing.
 */
const inkOf = (theme: Theme, name: string) => (inks[name as Ink] ?? inks.default)(theme)

/** A level's font size in the theme's brand; a level outside the scale counts as "sm". */
export function fontSizeOf({ fontSize, brand }: Theme, level: Level | undefined) {
  // In teka, for example, "xl" comes out as 22 and "xs" as 14.
  return px(atLevel(fontSize, level)[brand])
}
