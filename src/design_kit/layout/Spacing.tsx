import { View, type ViewProps } from '../primitives/View'
import { spacingStyle, type Space } from '../theme/spacingStyle'
import { useTheme, type DesignTheme } from '../theme/theme'

type Side = '' | 'Top' | 'Bottom' | 'Left' | 'Right'

/** A box with margins and paddings of the brand's spacing scale. */
export function Spacing({ theme: given, style, ...props }: SpacingBoxProps) {
  const theme = useTheme(given)
  // The platform's view would take the levels for lengths of its own.
  const platform = Object.fromEntries(
    Object.entries(props).filter(([name]) => !/^(margin|padding)/.test(name)),
  )
  return (
    <View
      {...platform}
      style={[spacingStyle(theme, props, 'padding'), spacingStyle(theme, props, 'margin'), style]}
    />
  )
}
type SpacingBoxProps = ViewProps &
  Partial<Record<`margin${Side}` | `padding${Side}`, Space>> & { theme?: DesignTheme }
