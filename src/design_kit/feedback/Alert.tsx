import type { ReactNode } from 'react'
import type { ViewStyle } from 'react-native'
import { Svg } from '../icons/Svg'
import { Text } from '../primitives/Text'
import { View, type ViewProps } from '../primitives/View'
import { spaceOf } from '../theme/spacingStyle'
import { useTheme, type DesignTheme, type Theme } from '../theme/theme'

/** An inline message on the colour of its kind; a kind outside the four is drawn plain. */
export function Alert({ variant = 'success', title, theme: given, style, children, ...props }: AlertProps) {
  const theme = useTheme(given)
  const shades = icons[variant] && theme.color[variant]
  return (
    <View
      inline
      {...props}
      style={[
        { alignItems: 'center', padding: spaceOf(theme, 'sm'), backgroundColor: shades?.light[theme.brand] },
        style,
      ]}
    >
      {shades && (
        <View style={{ alignItems: 'center', paddingRight: spaceOf(theme, 'xs') }}>
          <Svg
            theme={theme}
            image={icons[variant](theme)}
            width={20}
            height={20}
            fill={shades.medium[theme.brand]}
          />
        </View>
      )}
      <View inline style={[texts, { gap: spaceOf(theme, 'xxs') }]}>
        {title && (
          <Text theme={theme} color="dark" strong>
            {title}
          </Text>
        )}
        <Text theme={theme} color="dark">
          {children}
        </Text>
      </View>
    </View>
  )
}
type AlertProps = ViewProps & {
  variant?: AlertVariant
  title?: string
  theme?: DesignTheme
  children?: ReactNode
}
type AlertVariant = 'success' | 'error' | 'warning' | 'info'

const icons: Record<AlertVariant, (theme: Theme) => string> = {
  success: () => 'icon-check',
  error: ({ brand }) => (brand === 'vrun' ? 'icon-alert-error' : 'icon-close'),
  warning: () => 'icon-alert-warning',
  info: () => 'icon-alert-info',
}

const texts: ViewStyle = { flexShrink: 1, flexWrap: 'wrap' }
