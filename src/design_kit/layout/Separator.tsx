import type { StyleProp, ViewStyle } from 'react-native'
import { View } from '../primitives/View'
import { spaceOf } from '../theme/spacingStyle'
import { useTheme, type DesignTheme } from '../theme/theme'

/** A thin line between two sections. */
export function Separator({ spacing = 'sm', theme: given, style }: SeparatorProps) {
  const theme = useTheme(given)
  const { color, brand } = theme
  const marginVertical = spacing === null ? 0 : spaceOf(theme, 'sm')
  return <View style={[{ borderTopWidth: 1, borderColor: color.grey.light[brand], marginVertical }, style]} />
}
type SeparatorProps = {
  /** Null sets the line close to its neighbours; any other value keeps the usual gap. */
  spacing?: string | null
  style?: StyleProp<ViewStyle>
  theme?: DesignTheme
}
