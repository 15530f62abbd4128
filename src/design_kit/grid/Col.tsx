import type { ViewStyle } from 'react-native'
import { View, type ViewProps } from '../primitives/View'
import { onPhone, type Breakpoint, type Responsive } from '../theme/responsive'
import { spacingStyle, type SpacingProps } from '../theme/spacingStyle'
import { useTheme, type DesignTheme } from '../theme/theme'

/** A cell of a grid, as wide as its number of twelfths of the row; without one it takes the whole row. */
export function Col(props: ColProps) {
  const { theme: given, xxs, verticalAlign = 'center', alignItems, inline, hidden, relative, ...rest } = props
  const { style, ...view } = rest
  const theme = useTheme(given)
  const hiding = onPhone(hidden)
  if (hiding === 'mobile') return null
  return (
    <View
      {...view}
      inline={onPhone(inline)}
      style={[
        { flexBasis: '100%', alignItems: onPhone(alignItems), justifyContent: onPhone(verticalAlign) },
        spacingStyle(theme, view),
        relative && { position: 'relative' },
        hiding === true && { display: 'none' },
        xxs !== undefined && { width: `${calcGrid(xxs)}%`, flexBasis: `${calcGrid(xxs)}%` },
        style,
      ]}
    />
  )
}
type ColProps = Omit<ViewProps, 'inline'> &
  SpacingProps &
  Partial<Record<Breakpoint, number>> & {
    verticalAlign?: Responsive<NonNullable<ViewStyle['justifyContent']>>
    alignItems?: Responsive<NonNullable<ViewStyle['alignItems']>>
    inline?: Responsive<boolean>
    hidden?: Responsive<boolean | 'mobile' | 'desktop'>
    relative?: boolean
    theme?: DesignTheme
  }

/** The share of a row, in percent, that a number of its twelve columns takes. */
export const calcGrid = (columns: number) => (columns / 12) * 100
