import { useRef, useState, type ReactNode } from 'react'
import {
  KeyboardAvoidingView,
  View,
  type LayoutChangeEvent,
  type StyleProp,
  type ViewStyle,
} from 'react-native'
import { osName } from './os'

/** Keeps its content above an iPhone's keyboard, wherever on the screen it begins. Android does so by itself. */
export function AboveKeyboard({ style, contentStyle, onLayout, children }: AboveKeyboardProps) {
  const frame = useRef<View>(null)
  const [top, setTop] = useState(0)
  return (
    <View
      ref={frame}
      onLayout={() => osName === 'ios' && frame.current?.measureInWindow((_left, y) => setTop(y))}
      style={[fill, style]}
    >
      <KeyboardAvoidingView
        enabled={osName === 'ios'}
        behavior="padding"
        keyboardVerticalOffset={top}
        style={fill}
      >
        <View onLayout={onLayout} style={[fill, contentStyle]}>
          {children}
        </View>
      </KeyboardAvoidingView>
    </View>
  )
}
type AboveKeyboardProps = {
  style?: StyleProp<ViewStyle>
  contentStyle?: StyleProp<ViewStyle>
  /** Called with the room that is left. */
  onLayout?: (event: LayoutChangeEvent) => void
  children: ReactNode
}

const fill: ViewStyle = { flex: 1 }
