/*
 * Draws a message in a coloured box, with an icon in front when the kind has one. The kind picks
 * the icon, and having an icon decides whether the box gets any colour. All shades then come from
 * the theme's brand, and the brand's looks decide whether the title stands over the text or beside
 * it.
 */
import type { ReactNode } from 'react'
import type { ViewStyle } from 'react-native'
import { Svg } from '../icons/Svg'
import { Text } from '../primitives/Text'
import { View, type ViewProps } from '../primitives/View'
import { spaceOf } from '../theme/spacingStyle'
import { useTheme, type DesignTheme } from '../theme/theme'

/** An inline message on the colour of its kind; a kind outside the four is drawn plain. */
export function Alert({ variant = 'success', title, theme: given, style, children, ...props }: AlertProps) {
  const theme = useTheme(given)
  const { alertError, alertTitleAbove } = theme.looks
  // An error's icon differs by brand, so it comes from the looks. A kind missing from `icons`
  // gives undefined here, and with it no shades, no background and no icon box.
  const icon = variant === 'error' ? alertError[theme.brand] : icons[variant]
  const shades = icon ? theme.color[variant] : undefined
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
          <Svg theme={theme} image={icon} width={20} height={20} fill={shades.medium[theme.brand]} />
        </View>
      )}
      <View inline={!alertTitleAbove} style={[texts, { gap: spaceOf(theme, 'xxs') }]}>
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

const icons = { success: 'icon-check', warning: 'icon-alert-warning', info: 'icon-alert-info' }

/**
 * Lets a long text shrink to the room left beside the icon and wrap there.
 */
const texts: ViewStyle = { flexShrink: 1, flexWrap: 'wrap' }
