import type { ViewStyle } from 'react-native'
import { raised } from '../../platform/raised'
import { View, type ViewProps } from '../primitives/View'
import { spaceOf } from '../theme/spacingStyle'
import { useTheme, type DesignTheme, type Theme } from '../theme/theme'

/** The white panel of a page's section; "primary" is padded and stands off from its neighbours. */
export function Card({ variant = 'default', elevation, theme: given, style, ...props }: CardProps) {
  const theme = useTheme(given)
  const height = elevation ?? (theme.brand === 'teka' ? 3 : 0)
  return (
    <View
      {...props}
      style={[
        { flexBasis: '100%', backgroundColor: 'white', ...raised(height) },
        variant === 'primary' && inset(theme),
        style,
      ]}
    />
  )
}
export type CardProps = ViewProps & { variant?: string; elevation?: number; theme?: DesignTheme }

const inset = (theme: Theme): ViewStyle => ({
  padding: spaceOf(theme, 'xs'),
  marginVertical: spaceOf(theme, 'xs'),
  marginHorizontal: spaceOf(theme, 'xxs'),
  ...theme.looks.cardFrame[theme.brand],
})
