import type { ViewStyle } from 'react-native'
import { View, type ViewProps } from '../primitives/View'
import { useTheme } from '../theme/theme'

/** A dark veil over all that lies in the same box. */
export function Overlay({ style, ...props }: ViewProps) {
  const { color } = useTheme()
  return <View {...props} style={[veil, { backgroundColor: color.blackTranslucid }, style]} />
}

const veil: ViewStyle = { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 }
