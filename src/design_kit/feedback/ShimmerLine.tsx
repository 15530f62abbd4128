import { useEffect, useState } from 'react'
import { Animated, Easing, View, type StyleProp, type ViewStyle } from 'react-native'
import { Defs, LinearGradient, Rect, Stop, Svg } from 'react-native-svg'
import { motion } from '../../platform/motion'
import { screenWidth } from '../../platform/screenSize'

const shineWidth = 160

/** Stands in for a line, or with more height for a box, that still loads: grey blocks under a passing shine. */
export function ShimmerLine({ blocks = [100], height = 16, style }: ShimmerLineProps) {
  const [way] = useState(() => new Animated.Value(0))
  useEffect(() => {
    const pass = Animated.timing(way, { toValue: 1, duration: 1200, easing: Easing.linear, ...motion })
    const shine = Animated.loop(pass)
    shine.start()
    return () => shine.stop()
  }, [way])
  const translateX = way.interpolate({ inputRange: [0, 1], outputRange: [-shineWidth, screenWidth()] })
  return (
    <View aria-hidden style={[line, { height }, style]}>
      {blocks.map((share, place) => (
        <View key={place} style={[block, { width: `${share}%` }]} />
      ))}
      <Animated.View style={[band, { transform: [{ translateX }] }]}>
        <Svg width={shineWidth} height={height}>
          <Defs>
            <LinearGradient id="shine">
              <Stop offset="0" stopColor="white" stopOpacity="0" />
              <Stop offset="0.5" stopColor="white" stopOpacity="0.7" />
              <Stop offset="1" stopColor="white" stopOpacity="0" />
            </LinearGradient>
          </Defs>
          <Rect width={shineWidth} height={height} fill="url(#shine)" />
        </Svg>
      </Animated.View>
    </View>
  )
}
type ShimmerLineProps = {
  /** The blocks' shares of the width, in percent. Each is followed by a gap of one percent. */
  blocks?: readonly number[]
  height?: number
  style?: StyleProp<ViewStyle>
}

const line: ViewStyle = { flexDirection: 'row', width: '100%', overflow: 'hidden' }
const block: ViewStyle = { height: '100%', marginRight: '1%', backgroundColor: '#e5e5e5' }
const band: ViewStyle = { position: 'absolute', top: 0, left: 0 }
