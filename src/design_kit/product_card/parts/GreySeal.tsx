/*
 * Gives the pickup, international and offer seals their common row and the brand's lightest grey.
 */
import type { ReactNode } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { useTheme } from '../../theme/theme'

/** A narrow grey row that holds a seal. */
export function GreySeal({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) {
  const { color, brand } = useTheme()
  // The caller's style comes last and wins, as when PickupSeal widens the row to 175.
  return <View style={[row, { backgroundColor: color.grey.lighter[brand] }, style]}>{children}</View>
}

const row: ViewStyle = { flexDirection: 'row', alignItems: 'center', maxWidth: 140 }
