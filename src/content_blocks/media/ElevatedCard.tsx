import type { ReactNode } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { Touchable } from '../../design_kit'
import { raised } from '../../platform/raised'

/** A white card that stands out from the page. */
export function ElevatedCard({ onPress, style, children }: ElevatedCardProps) {
  const look = [card, style]
  if (!onPress) return <View style={look}>{children}</View>
  return (
    <Touchable onPress={onPress} style={look}>
      {children}
    </Touchable>
  )
}
type ElevatedCardProps = { onPress?: () => void; style?: StyleProp<ViewStyle>; children?: ReactNode }

const card: ViewStyle = { flexGrow: 1, backgroundColor: 'white', borderRadius: 4, ...raised(2) }
