import { useRef } from 'react'
import { Pressable, StyleSheet, View, type GestureResponderEvent, type ViewStyle } from 'react-native'
import type { PressAreaProps } from './PressArea'

/**
 * A browser has no ripple: a veil in its colour shows the press. Nor does it call a press off when the finger drags.
 * Its layer tells only of `disabled` that something can't be pressed; checkboxes report their presses all the same.
 */
export function PressArea({ ripple, fades: _fades, style, children, onPress, ...given }: PressAreaProps) {
  const props = { accessibilityRole: 'button' as const, ...given }
  const role = props.role ?? props.accessibilityRole
  const disabled = props.disabled || (role !== 'checkbox' && props['aria-disabled'])
  const start = useRef<Place>(undefined)
  function press(event: GestureResponderEvent) {
    const [from, to] = [start.current, placeOf(event)]
    const dragged = from && to && Math.hypot(to.pageX - from.pageX, to.pageY - from.pageY) > 10
    if (!dragged) onPress?.(event)
  }
  return (
    <Pressable
      {...props}
      disabled={disabled}
      onPressIn={(event) => (start.current = placeOf(event))}
      onPress={press}
      style={[style, disabled && isWhole(role) && sheet.asAround]}
    >
      {({ pressed }) => (
        <>
          {isWhole(role) ? <View style={untouched}>{children}</View> : children}
          <View style={[veil, { backgroundColor: ripple, opacity: pressed ? 0.2 : 0 }]} />
        </>
      )}
    </Pressable>
  )
}

type Place = { pageX: number; pageY: number } | undefined
/** Where a finger or the mouse is. A press of a key comes as a bare event without a place. */
const placeOf = ({ nativeEvent }: { nativeEvent?: Place }) => nativeEvent

/** Tools that drive a browser press the whole of a button or link for its words, but not of other things. */
const isWhole = (role = '') => ['button', 'link'].includes(role)

const veil = {
  position: 'absolute',
  inset: 0,
  pointerEvents: 'none',
  transitionProperty: 'opacity',
  transitionDuration: '150ms',
} as ViewStyle

/** Draws no box of its own: what a button holds takes no touches, and lies as if it weren't there. */
const untouched = { display: 'contents', pointerEvents: 'none' } as ViewStyle

/**
 * A button that is off still covers what lies below it. One that is on needs no rule of its own: it takes touches as its
 * surroundings let it, also in a header whose empty places take none.
 */
const sheet = StyleSheet.create({ asAround: { pointerEvents: 'inherit' as ViewStyle['pointerEvents'] } })
