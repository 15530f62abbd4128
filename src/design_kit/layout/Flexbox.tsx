/*
 * Wraps each child in a `CellPlace` that says whether it stands in a row and whether it is the
 * last. `Cell` reads this and sets its own share and margin, so the gaps come from there and a
 * child that isn't a `Cell` gets none.
 */
import { Children, isValidElement, type ReactNode } from 'react'
import type { ViewStyle } from 'react-native'
import { View, type ViewProps } from '../primitives/View'
import { spacingStyle, type SpacingProps } from '../theme/spacingStyle'
import { useTheme, type DesignTheme } from '../theme/theme'
import { CellPlace } from './Cell'

/** Lines up its cells: side by side when "vertical", else one below the other. */
export function Flexbox({ variant = 'default', justifyContent, theme: given, ...props }: FlexboxProps) {
  const theme = useTheme(given)
  const { style, children, ...view } = props
  // Drops `null`, `undefined` and booleans, so the last index belongs to a child that is really
  // there, and gives elements stable keys. A fragment isn't opened: it counts as one child, and
  // cells inside it share one place.
  const cells = Children.toArray(children)
  const inRow = variant === 'vertical'
  return (
    <View
      {...view}
      style={[spacingStyle(theme, view), inRow && { flexDirection: 'row' }, { justifyContent }, style]}
    >
      {cells.map((cell, index) => (
        <CellPlace
          key={isValidElement(cell) ? cell.key : index}
          value={{ inRow, last: index === cells.length - 1 }}
        >
          {cell}
        </CellPlace>
      ))}
    </View>
  )
}
type FlexboxProps = ViewProps &
  SpacingProps & {
    variant?: 'default' | 'vertical' | 'horizontal'
    justifyContent?: ViewStyle['justifyContent']
    theme?: DesignTheme
    children?: ReactNode
  }
