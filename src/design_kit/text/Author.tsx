import type { TextStyle } from 'react-native'
import { Text, type TextProps } from '../primitives/Text'
import { spaceOf } from '../theme/spacingStyle'
import { useTheme } from '../theme/theme'

/** The small grey line that names an author. With `spacing` null nothing follows at a distance. */
export function Author({ theme: given, style, ...props }: TextProps) {
  const theme = useTheme(given)
  const ink = theme.color.grey.medium[theme.brand]
  const below = props.spacing === null ? 0 : spaceOf(theme, 'xs')
  return <Text {...props} theme={theme} style={[line, { color: ink, paddingBottom: below }, style]} />
}

const line: TextStyle = { margin: 0, display: 'flex', fontSize: 13 }
