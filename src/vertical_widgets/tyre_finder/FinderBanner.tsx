import { StyleSheet, View, type ViewStyle } from 'react-native'
import { Circle, G, Path, Rect, Svg } from 'react-native-svg'

/** The picture behind the head of the tyre finder: tyres on the road at night. */
export const FinderBanner = () => (
  <View style={behind}>
    <Svg width="100%" height="100%" viewBox="0 0 400 300" preserveAspectRatio="xMidYMid slice">
      <Rect width={400} height={300} fill="#15181d" />
      <Path d="M0 230h400v70H0z" fill="#23272e" />
      <Path d="M20 262h70m40 0h70m40 0h70m40 0h50" stroke="#5b636d" strokeWidth={5} />
      <Tyre x={352} y={120} size={130} />
      <Tyre x={28} y={190} size={70} />
    </Svg>
  </View>
)

const Tyre = ({ x, y, size }: { x: number; y: number; size: number }) => (
  <G x={x} y={y} scale={size / 100} opacity={0.55}>
    <Circle r={92} fill="none" stroke="#3a3f46" strokeWidth={16} strokeDasharray="9 5" />
    <Circle r={84} fill="#2b2f36" />
    <Circle r={56} fill="#7d858f" />
    <Circle r={48} fill="#15181d" />
    <Path
      d="M0-50v100M-47.6-15.5l95.2 31M-29.4 40.5l58.8-81M29.4 40.5l-58.8-81M-47.6 15.5l95.2-31"
      stroke="#7d858f"
      strokeWidth={8}
    />
    <Circle r={13} fill="#c9ced4" />
  </G>
)

const behind: ViewStyle = { ...StyleSheet.absoluteFill, bottom: undefined, height: 300, overflow: 'hidden' }
