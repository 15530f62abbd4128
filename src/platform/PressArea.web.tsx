import { useRef } from 'react'
import { Pressable, StyleSheet, View, type GestureResponderEvent, type ViewStyle } from 'react-native'
import type { PressAreaProps } from './PressArea'

/** A browser has no ripple: a veil in its colour shows the press. Nor does it call a press off when the finger drags. */
export function PressArea({ ripple, style, children, onPress, ...props }: PressAreaProps) {
  const start = useRef({ x: 0, y: 0 })
  const place = ({ nativeEvent }: GestureResponderEvent) => ({ x: nativeEvent.pageX, y: nativeEvent.pageY })
  function press(event: GestureResponderEvent) {
    const { x, y } = place(event)
    const dragged = Math.hypot(x - start.current.x, y - start.current.y) > 10
    if (!dragged) onPress?.(event)
  }
  return (
    <Pressable
      accessibilityRole="button"
      {...props}
      onPressIn={(event) => (start.current = place(event))}
      onPress={press}
      style={[style, sheet.whole]}
    >
      {({ pressed }) => (
        <>
          {children}
          <View style={[veil, { backgroundColor: ripple, opacity: pressed ? 0.2 : 0 }]} />
        </>
      )}
    </Pressable>
  )
}

const veil = {
  position: 'absolute',
  inset: 0,
  transitionProperty: 'opacity',
  transitionDuration: '150ms',
} as ViewStyle

/** The browser's layer reads "box-only" from registered styles alone. */
const sheet = StyleSheet.create({ whole: { pointerEvents: 'box-only' } })
