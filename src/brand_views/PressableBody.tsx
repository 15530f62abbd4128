import type { ReactNode } from 'react'
import { Pressable, View, type StyleProp, type ViewStyle } from 'react-native'

/** A section's body: pressable when there is something to do, else a plain box. */
export function PressableBody({ onPress, ...props }: PressableBodyProps) {
  return onPress ? <Pressable {...props} onPress={onPress} /> : <View {...props} />
}
type PressableBodyProps = { onPress?: () => void; style?: StyleProp<ViewStyle>; children?: ReactNode }
