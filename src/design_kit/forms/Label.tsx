import { fontSizeOf, Text, type TextProps } from '../primitives/Text'
import { spaceOf } from '../theme/spacingStyle'
import { useTheme } from '../theme/theme'

/** The caption above a field. With `spacing` null nothing separates it from the field. */
export function Label({ theme: given, size = 'md', variant: _variant, style, ...props }: LabelProps) {
  const theme = useTheme(given)
  return (
    <Text
      {...props}
      theme={theme}
      style={[
        { color: theme.color.grey.dark[theme.brand], fontSize: fontSizeOf(theme, levels[size]) },
        props.spacing !== null && { paddingBottom: spaceOf(theme, 'xs') },
        style,
      ]}
    />
  )
}
type LabelProps = Omit<TextProps, 'size'> & {
  size?: 'sm' | 'md' | 'lg'
  variant?: 'default' | 'error'
  /** The field's name; only a web page uses it. */
  htmlFor?: string
}

const levels = { sm: 'xs', md: 'sm', lg: 'md' } as const
