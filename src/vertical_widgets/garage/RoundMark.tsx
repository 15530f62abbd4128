import type { ViewStyle } from 'react-native'
import { Svg, View } from '../../design_kit'

/** A round sign: filled, or an empty ring without an icon. */
export function RoundMark({ icon, color = '#ccc', size = 30 }: RoundMarkProps) {
  const ring = { width: size, height: size, borderColor: color, backgroundColor: icon ? color : 'white' }
  return (
    <View style={[circle, ring]}>
      {icon && <Svg image={icon} width={size / 2} height={size / 2} fill="white" />}
    </View>
  )
}
type RoundMarkProps = { icon?: string; color?: string; size?: number }

export const green = '#40cd28'
export const amber = '#b86e00'
const circle: ViewStyle = {
  borderRadius: 100,
  borderWidth: 1,
  alignItems: 'center',
  justifyContent: 'center',
}
