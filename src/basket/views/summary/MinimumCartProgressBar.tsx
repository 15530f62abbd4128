/*
 * Animates a bar to the given share and places a bubble at the point where the bar will end. The
 * bar follows an animated value, while the bubble's place comes straight from progress, so the
 * bubble stands at the goal before the bar gets there.
 */
import { useEffect, useState } from 'react'
import { Animated, View, type TextStyle, type ViewStyle } from 'react-native'
import { FadeIn } from '../../../brand_views'
import { Text } from '../../theme/Text'

/** How much of its minimum an order has reached; a bubble under the bar's end tells what is missing. */
export function MinimumCartProgressBar({ progress, duration, tooltip, tooltipValue }: ProgressBarProps) {
  // Created once and kept across renders, so a changed progress grows or shrinks the bar from
  // where it stands, not from empty.
  const [fill] = useState(() => new Animated.Value(0))
  useEffect(() => {
    // Width is a layout property, which the native driver cannot animate.
    const grow = Animated.timing(fill, { toValue: progress, duration, useNativeDriver: false })
    grow.start()
    return () => grow.stop()
  }, [fill, progress, duration])
  const width = fill.interpolate({ inputRange: [0, 1], outputRange: ['0%', '100%'], extrapolate: 'clamp' })
  // The clamp on the bar's width does not reach the bubble, so its margin needs one too: a
  // progress of 1.3 gives 100%.
  const share = Math.min(1, Math.max(0, progress))
  // The bubble is 120 wide. In the first half it starts 20 left of the bar's end with its pointer
  // near its left edge, later 100 left with the pointer near its right edge; both put the pointer
  // within a pixel of the end.
  const isEarly = share < 0.5
  return (
    <View>
      <View style={track}>
        <Animated.View style={[bar, { width }]} />
      </View>
      {tooltip && (
        <FadeIn
          visible
          duration={2000}
          style={[bubble, { marginLeft: `${share * 100}%`, left: isEarly ? -20 : -100 }]}
        >
          <View style={[pointer, isEarly ? { left: 15 } : { right: 15 }]} />
          <Text style={words}>{tooltipValue}</Text>
        </FadeIn>
      )}
    </View>
  )
}
type ProgressBarProps = {
  /** From 0 to 1; what lies beyond shows as empty or full. */
  progress: number
  /** Milliseconds in which the bar grows. */
  duration: number
  tooltip: boolean
  tooltipValue: string
}

const track: ViewStyle = { height: 5, borderRadius: 3, backgroundColor: '#cccccc', overflow: 'hidden' }
const bar: ViewStyle = { height: 5, borderRadius: 3, backgroundColor: '#A1BC4D' }
const bubble: ViewStyle = { width: 120, marginTop: 8, borderRadius: 4, backgroundColor: '#e8e8e8' }
const pointer: ViewStyle = {
  position: 'absolute',
  top: -4,
  width: 8,
  height: 8,
  backgroundColor: '#e8e8e8',
  transform: [{ rotate: '45deg' }],
}
const words: TextStyle = { fontSize: 12, lineHeight: 22, textAlign: 'center' }
