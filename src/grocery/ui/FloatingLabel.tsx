/*
 * Animates a label between its place in the field and the one above it. A single value from 0
 * (down) to 1 (raised) drives position, size and colour together, and follows `isRaised`.
 */
import { useEffect, useState } from 'react'
import { Animated, type TextStyle } from 'react-native'
import { groceryTheme } from './groceryTheme'

/** A field's label: it stands in the empty field, and moves up when somebody types. */
export function FloatingLabel({ text, isRaised, isError }: FloatingLabelProps) {
  // Starts at its target, so a field that is already filled shows its label raised without a
  // movement.
  const [height] = useState(() => new Animated.Value(Number(isRaised)))
  useEffect(() => {
    // The native driver can't animate `top` or the font size, so this runs in JavaScript.
    const move = Animated.timing(height, { toValue: Number(isRaised), duration: 150, useNativeDriver: false })
    move.start()
    return () => move.stop()
  }, [height, isRaised])
  // Halfway, at 0.5, `top` is 8 and the font size 15.
  const between = <Value extends number[] | string[]>(...outputRange: Value) =>
    height.interpolate({ inputRange: [0, 1], outputRange })
  return (
    <Animated.Text
      aria-hidden
      numberOfLines={1}
      maxFontSizeMultiplier={1.2}
      style={[
        label,
        {
          top: between(16, 0),
          fontSize: between(16, 14),
          color: between(isError ? colors.error : colors.darkGrey, colors.black),
        },
      ]}
    >
      {text}
    </Animated.Text>
  )
}
type FloatingLabelProps = { text: string; isRaised: boolean; isError: boolean }

const { colors } = groceryTheme
const label: TextStyle = { position: 'absolute', left: 0, maxWidth: '100%', pointerEvents: 'none' }
