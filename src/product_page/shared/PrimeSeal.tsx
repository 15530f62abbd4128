import type { ViewStyle } from 'react-native'
import { Svg, View } from '../../design_kit'

/** Marks offers that are delivered on the subscription's terms. */
export const PrimeSeal = ({ image = 'icon-prime', width = 60, height = 30 }) => (
  <View accessible accessibilityRole="image" accessibilityLabel="Selo Dorer" style={whole}>
    <Svg image={image} width={width} height={height} preserveAspectRatio="xMinYMid" />
  </View>
)

const whole: ViewStyle = { flexShrink: 0 }
