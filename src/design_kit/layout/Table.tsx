/*
 * Lays out the rows given as children in one of two ways. Both start from Children.toArray, which
 * drops null and booleans, so an absent row leaves neither a gap nor a line. The striped way keeps
 * each row element and wraps it; the other unwraps it and puts its children into the cells of a
 * grid.
 */
import { Children, isValidElement, type ReactNode } from 'react'
import type { ViewStyle } from 'react-native'
import { Grid } from '../grid/Grid'
import { View } from '../primitives/View'
import { spaceOf } from '../theme/spacingStyle'
import { useTheme, type DesignTheme } from '../theme/theme'

/** Rows with a line below each when "striped"; else the content of each row stands in three columns. */
export function Table({ variant = 'default', theme: given, children }: TableProps) {
  const theme = useTheme(given)
  const line = { borderBottomWidth: 1, borderColor: theme.color.grey.light[theme.brand] }
  const rows = Children.toArray(children)
  if (variant === 'striped')
    return Children.map(rows, (row) => (
      <View style={[line, { paddingVertical: spaceOf(theme, 'sm') }]}>{row}</View>
    ))
  // Children.map calls back with null for a false or null child, so an absent cell still takes its
  // column and the later ones keep their places.
  return (
    <View style={{ width: '100%' }}>
      {Children.map(rows, (row) => (
        <Grid theme={theme}>
          {Children.map(isValidElement<{ children?: ReactNode }>(row) && row.props.children, (content) => (
            <View style={cell}>{content}</View>
          ))}
        </Grid>
      ))}
    </View>
  )
}
type TableProps = { variant?: string; theme?: DesignTheme; children?: ReactNode }

/**
 * Three cells add up to 99%, within the width of one row.
 */
const cell: ViewStyle = { width: '33%', paddingVertical: 10, paddingHorizontal: 8 }
