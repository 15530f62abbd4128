import { StyleSheet, type TextStyle, type ViewStyle } from 'react-native'
import { Circle, Path, Svg } from 'react-native-svg'
import { Text, View } from '../../design_kit'
import type { Measure, Measured } from './measures'

/** A tyre with an arrow for each measure; the one changed last is green. */
export const MeasuredTyre = ({ chosen, lastChanged }: MeasuredTyreProps) => (
  <View style={box}>
    <Svg width={160} height={160} viewBox="0 0 160 160">
      <Circle cx={80} cy={80} r={72} fill="none" stroke="#23262b" strokeWidth={14} strokeDasharray="8 4" />
      <Circle cx={80} cy={80} r={68} fill="#2f343b" />
      <Circle cx={80} cy={80} r={42} fill="#dfe3e8" />
      <Circle cx={80} cy={80} r={36} fill="#f3f5f7" />
      <Circle cx={80} cy={80} r={8} fill="#9aa3ad" />
    </Svg>
    {(['width', 'aspectRatio', 'diameter'] as const).map((measure) => (
      <View key={measure} style={[arrow, places[measure]]}>
        <Svg width={70} height={24} viewBox="0 0 70 24" style={StyleSheet.absoluteFill}>
          <Path
            d="M0 12 11 0v5h48V0l11 12-11 12v-5H11v5z"
            fill={measure === lastChanged ? '#96c82d' : '#666'}
          />
        </Svg>
        <Text strong textAlign="center" style={value}>
          {chosen[measure]}
        </Text>
      </View>
    ))}
  </View>
)
type MeasuredTyreProps = { chosen: Measured; lastChanged?: Measure }

const box: ViewStyle = {
  alignSelf: 'center',
  width: 220,
  height: 160,
  marginBottom: 10,
  alignItems: 'center',
}
const arrow: ViewStyle = { position: 'absolute', width: 70, height: 24, justifyContent: 'center' }
const places: Record<Measure, ViewStyle> = {
  width: { left: 4, top: 18, transform: [{ rotate: '-33deg' }] },
  aspectRatio: { left: 75, top: 68 },
  diameter: { right: 4, top: 18, transform: [{ rotate: '33deg' }] },
}
const value: TextStyle = { color: 'white', fontSize: 12 }
