import { createContext, useContext } from 'react'
import type { ViewStyle } from 'react-native'
import { View, type ViewProps } from '../primitives/View'
import { onPhone, type Responsive } from '../theme/responsive'
import { spaceOf, spacingStyle, type SpacingProps } from '../theme/spacingStyle'
import { useTheme, type DesignTheme, type Theme } from '../theme/theme'

/** Where a cell stands in its `Flexbox`. */
export const CellPlace = createContext({ inRow: false, last: false })

/** A slot of a `Flexbox`: it shares the row equally and keeps a gap to the next one, or with `auto` fits its content. */
export function Cell({ auto, verticalAlign = 'center', alignItems, theme: given, ...props }: CellProps) {
  const theme = useTheme(given)
  const place = useContext(CellPlace)
  const { style, ...view } = props
  return (
    <View
      {...view}
      style={[
        !auto && share(theme, place),
        { alignItems: onPhone(alignItems), justifyContent: onPhone(verticalAlign) },
        spacingStyle(theme, view),
        style,
      ]}
    />
  )
}
type CellProps = ViewProps &
  SpacingProps & {
    auto?: boolean
    verticalAlign?: Responsive<NonNullable<ViewStyle['justifyContent']>>
    alignItems?: Responsive<NonNullable<ViewStyle['alignItems']>>
    theme?: DesignTheme
  }

function share(theme: Theme, { inRow, last }: { inRow: boolean; last: boolean }): ViewStyle {
  const gap = spaceOf(theme, 'sm')
  if (!inRow) return { marginBottom: gap }
  return { flexGrow: 1, flexShrink: 1, flexBasis: 0, marginRight: last ? 0 : gap }
}
