import { StyleSheet, type TextStyle, type ViewStyle } from 'react-native'
import { Path, Svg } from 'react-native-svg'
import { Text, View } from '../../design_kit'
import type { Measure, Measured } from './measures'
import { Tyre } from './Tyre'

/** A tyre with an arrow for each measure; the one changed last is green. */
export const MeasuredTyre = ({ chosen, lastChanged }: MeasuredTyreProps) => (
  <View style={box}>
    <Svg width={160} height={160}>
      <Tyre centre={[80, 80]} radius={80} />
    </Svg>
    {(['width', 'aspectRatio', 'diameter'] as const).map((measure) => (
      <View key={measure} style={[arrow, places[measure]]}>
        <Svg width={70} height={24} viewBox="-2 -2 74 28" style={StyleSheet.absoluteFill}>
          <Path
            d="M0 12 11 0v5h48V0l11 12-11 12v-5H11v5z"
            fill={measure === lastChanged ? '#96c82d' : '#666'}
            stroke="#fafafa"
            strokeWidth={2}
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
