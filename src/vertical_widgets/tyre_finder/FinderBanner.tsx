import { StyleSheet, View, type ViewStyle } from 'react-native'
import { Path, Rect, Svg } from 'react-native-svg'
import { Tyre } from './Tyre'

/** The picture behind the head of the tyre finder: tyres on the road at night. */
export const FinderBanner = () => (
  <View style={behind}>
    <Svg width="100%" height="100%" viewBox="0 0 400 300" preserveAspectRatio="xMidYMid slice">
      <Rect width={400} height={300} fill="#15181d" />
      <Path d="M0 230h400v70H0z" fill="#23272e" />
      <Path d="M20 262h70m40 0h70m40 0h70m40 0h50" stroke="#5b636d" strokeWidth={5} />
      <Tyre centre={[352, 120]} radius={130} opacity={0.45} />
      <Tyre centre={[28, 190]} radius={70} opacity={0.45} />
    </Svg>
  </View>
)

const behind: ViewStyle = { ...StyleSheet.absoluteFill, bottom: undefined, height: 300, overflow: 'hidden' }
