/*
 * Draws a heading in a row, after an icon if that has an image. The brand's case rule is applied
 * to the text first and capitals second, while `titleLook` gives colour, weight and size. The
 * "card" variant stands apart: no capitals, no header role, and two lines at most. The caller's
 * text props come after the defaults and its style comes last, so both can override them.
 */
import { Text, View, type TextProps, type TextStyle, type ViewStyle } from 'react-native'
import { Svg } from '../icons/Svg'
import { caseOf } from '../theme/caseOf'
import { spaceOf } from '../theme/spacingStyle'
import { useTheme, type DesignTheme } from '../theme/theme'
import { titleLook, type TitleSize, type TitleVariant } from './titleLooks'

/** A heading in the brand's style and case, after an icon if one is named. */
export function Title(props: TitleProps) {
  const { theme: given, variant = 'default', size = 'md', spacing = 'sm', icon, style, ...text } = props
  const theme = useTheme(given)
  const { children } = text
  // Has to agree with `isStrong` in `titleLook`, which gives the same headings their bold type and
  // darker grey.
  const capitals = theme.looks.strongTitles[theme.brand] && variant !== 'card'
  // Only a plain string can change case; elements and mixed children pass through as they are. For
  // `ovra`, "Ofertas da Semana" becomes "ofertas da semana".
  const heading = typeof children === 'string' ? caseOf(theme, children, 'custom') : children
  return (
    <View style={[row, spacing !== null && { paddingBottom: spaceOf(theme, 'md') }]}>
      {icon?.image && (
        <View style={{ paddingRight: 10 }}>
          <Svg {...icon} theme={theme} />
        </View>
      )}
      <Text
        accessibilityRole={variant === 'card' ? undefined : 'header'}
        allowFontScaling={false}
        numberOfLines={variant === 'card' ? 2 : undefined}
        {...text}
        style={[plain, titleLook(theme, variant, size), variant === 'card' && twoLines, style]}
      >
        {capitals && typeof heading === 'string' ? heading.toUpperCase() : heading}
      </Text>
    </View>
  )
}
export type TitleProps = TextProps & {
  variant?: TitleVariant
  size?: TitleSize
  /** Null sets the heading close to what follows; any other value keeps the usual gap. */
  spacing?: string | null
  icon?: { image?: string; width?: number; height?: number; fill?: string; rotate?: number | string }
  theme?: DesignTheme
}

const row: ViewStyle = { flexDirection: 'row', alignItems: 'center' }
const plain: TextStyle = { margin: 0, padding: 0, flexShrink: 1 }
/**
 * The height is two lines of 19, so a card's title takes the same room whether it fills one line
 * or two.
 */
const twoLines: TextStyle = { width: '95%', height: 38, lineHeight: 19 }
