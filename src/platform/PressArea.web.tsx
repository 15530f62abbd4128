import { useRef } from 'react'
import { Pressable, StyleSheet, View, type GestureResponderEvent, type ViewStyle } from 'react-native'
import type { PressAreaProps } from './PressArea'

/**
 * A browser has no ripple: a veil in its colour shows the press. It also takes a drag for a press, which is ruled out
 * here. Its `Pressable` heeds `disabled` and not `aria-disabled`; checkboxes report their presses even so.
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
      // Not `onPressIn`: it isn't called if the page scrolls at once, and the place of an earlier press would count.
      onPointerDown={(event) => (start.current = placeOf(event))}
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

type Place = { pageX: number; pageY: number; pointerType?: string } | undefined
/** Where a finger or the mouse is; undefined for a press by keyboard or screen reader. */
const placeOf = ({ nativeEvent }: { nativeEvent?: Place }) =>
  nativeEvent?.pointerType ? nativeEvent : undefined

/**
 * Browser automation finds a button or link by its text, and expects the whole of it to take the press; other roles
 * aren't treated so.
 */
const isWhole = (role = '') => ['button', 'link'].includes(role)

const veil = {
  position: 'absolute',
  inset: 0,
  pointerEvents: 'none',
  transitionProperty: 'opacity',
  transitionDuration: '150ms',
} as ViewStyle

/** Adds no box to the layout, and leaves all touches to the button around it. */
const untouched = { display: 'contents', pointerEvents: 'none' } as ViewStyle

/**
 * A disabled button still covers what lies below it. An enabled one needs no rule: it takes touches as its surroundings
 * let it, also in a header whose empty places let them through.
 */
const sheet = StyleSheet.create({ asAround: { pointerEvents: 'inherit' as ViewStyle['pointerEvents'] } })
