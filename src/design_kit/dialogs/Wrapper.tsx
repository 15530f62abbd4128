import { ScrollView, type ScrollViewProps } from 'react-native'
import { View } from '../primitives/View'

/** A scrolling box whose scroll bar always shows, and whose fields move above the keyboard; with `height`, a box of that height. */
export function Wrapper({ height, children, ...props }: WrapperProps) {
  const bars = {
    persistentScrollbar: true,
    showsHorizontalScrollIndicator: true,
    automaticallyAdjustKeyboardInsets: !props.horizontal,
  }
  if (height === undefined)
    return (
      <ScrollView {...bars} keyboardShouldPersistTaps="handled" {...props} style={[whole, props.style]}>
        {children}
      </ScrollView>
    )
  const { horizontal, ...box } = props
  return (
    <View {...box} style={[{ position: 'relative', height }, props.style]}>
      <ScrollView {...bars} keyboardShouldPersistTaps="handled" horizontal={horizontal} style={whole}>
        {children}
      </ScrollView>
    </View>
  )
}
type WrapperProps = ScrollViewProps & { height?: number }

const whole = { flexBasis: '100%' } as const
