/*
 * Lays out cells by handing a `View` its direction and a list of styles in which later entries
 * win: the wrapping first, then alignment, spacing, ground and width, and the caller's own style
 * last.
 */
import type { ViewStyle } from 'react-native'
import { View, type ViewProps } from '../primitives/View'
import { onPhone, type Responsive } from '../theme/responsive'
import { spacingStyle, type SpacingProps } from '../theme/spacingStyle'
import { useTheme, type DesignTheme } from '../theme/theme'

/** A row of cells that wraps onto further lines; with `inline` it stacks them in a column. */
export function Grid(props: GridProps) {
  const { theme: given, distribution, alignItems, inline, maxWidth, background, style, ...view } = props
  const theme = useTheme(given)
  // `inline` is turned round on its way to `View`, whose own `inline` means a row: a grid without
  // the prop passes true and gets one.
  return (
    <View
      {...view}
      inline={!onPhone(inline)}
      style={[
        wrapping,
        { alignItems: onPhone(alignItems), justifyContent: onPhone(distribution) },
        spacingStyle(theme, view),
        background && { backgroundColor: theme.color.white },
        Boolean(maxWidth) && { ...centred, maxWidth: maxWidth === true ? 1280 : Number(maxWidth) },
        style,
      ]}
    />
  )
}
export type GridProps = Omit<ViewProps, 'inline'> &
  SpacingProps & {
    distribution?: Responsive<NonNullable<ViewStyle['justifyContent']>>
    alignItems?: Responsive<NonNullable<ViewStyle['alignItems']>>
    inline?: Responsive<boolean>
    /**
     * True stands for 1280 and a number for itself; false, 0 and a missing value set no limit.
     */
    maxWidth?: number | boolean
    background?: boolean
    theme?: DesignTheme
  }

const wrapping: ViewStyle = { flexWrap: 'wrap', flexGrow: 1, flexShrink: 1, flexBasis: 'auto' }
/**
 * Full width fills a narrow parent; once `maxWidth` stops the growth, the automatic margins share
 * what is left on both sides.
 */
const centred: ViewStyle = { width: '100%', marginHorizontal: 'auto', marginVertical: 0 }
