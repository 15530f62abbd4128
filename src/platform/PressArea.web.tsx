import { useRef } from 'react'
import { Pressable, StyleSheet, View, type GestureResponderEvent, type ViewStyle } from 'react-native'
import type { PressAreaProps } from './PressArea'

/** A browser has no ripple: a veil in its colour shows the press. Nor does it call a press off when the finger drags. */
export function PressArea({ ripple, style, children, onPress, ...props }: PressAreaProps) {
  const role = props.role ?? props.accessibilityRole ?? 'button'
  const start = useRef<Place>(undefined)
  function press(event: GestureResponderEvent) {
    const [from, to] = [start.current, placeOf(event)]
    const dragged = from && to && Math.hypot(to.pageX - from.pageX, to.pageY - from.pageY) > 10
    if (!dragged) onPress?.(event)
  }
  return (
    <Pressable
      accessibilityRole="button"
      {...props}
      onPressIn={(event) => (start.current = placeOf(event))}
      onPress={press}
      style={[style, inertRoles.has(role) ? sheet.whole : sheet.marked]}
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

type Place = { pageX: number; pageY: number } | undefined
/** Where a finger or the mouse is. A press of a key comes as a bare event without a place. */
const placeOf = ({ nativeEvent }: { nativeEvent?: Place }) => nativeEvent

const veil = {
  pointerEvents: 'none',
  position: 'absolute',
  inset: 0,
  transitionProperty: 'opacity',
  transitionDuration: '150ms',
} as ViewStyle

/** Who presses a text by its words finds the button or the link around it; a tab's or a choice's has to take the press. */
const inertRoles = new Set<string>(['button', 'link'])
/** The browser's layer reads "box-only" from registered styles alone. */
const sheet = StyleSheet.create({
  whole: { pointerEvents: 'box-only' },
  marked: { userSelect: 'none' } as ViewStyle,
})
