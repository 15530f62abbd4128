import { Platform, Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native'

/** A pressable area with the system's ripple over its content; an iPhone, which has none, fades it. It takes every touch itself. */
export function PressArea({ ripple, fades = true, style, ...props }: PressAreaProps) {
  const box: StyleProp<ViewStyle> = [style, { pointerEvents: 'box-only' }]
  return (
    <Pressable
      accessibilityRole="button"
      android_ripple={{ color: ripple, foreground: true }}
      {...props}
      style={fades && Platform.OS === 'ios' ? ({ pressed }) => [box, pressed && { opacity: 0.5 }] : box}
    />
  )
}
export type PressAreaProps = Omit<PressableProps, 'style' | 'children'> & {
  ripple: string
  /** Whether a press shows where there is no ripple. */
  fades?: boolean
  style?: StyleProp<ViewStyle>
  children?: React.ReactNode
}
