import type { ViewStyle } from 'react-native'
import { Svg, View } from '../../../design_kit'

/** Marks what subscribers get delivered on their terms. */
export const PrimeSeal = ({ width = 60, height = 30 }) => (
  <View accessible accessibilityLabel="Selo Dorer" style={whole}>
    <Svg image="icon-prime" width={width} height={height} />
  </View>
)

const whole: ViewStyle = { flexShrink: 0 }
