import { Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native'

/** A pressable area with the system's ripple over its content. It takes every touch itself. */
export function PressArea({ ripple, style, ...props }: PressAreaProps) {
  return (
    <Pressable
      accessibilityRole="button"
      android_ripple={{ color: ripple, foreground: true }}
      {...props}
      style={[style, { pointerEvents: 'box-only' }]}
    />
  )
}
export type PressAreaProps = Omit<PressableProps, 'style' | 'children'> & {
  ripple: string
  style?: StyleProp<ViewStyle>
  children?: React.ReactNode
}
