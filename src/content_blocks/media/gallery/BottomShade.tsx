import type { ViewStyle } from 'react-native'
import { Defs, LinearGradient, Rect, Stop, Svg } from 'react-native-svg'

/** Darkens the foot of a picture, so that white text can be read on it. */
export function BottomShade({ height }: { height: number }) {
  return (
    <Svg height={height} style={foot}>
      <Defs>
        <LinearGradient id="bottom-shade" x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor="#000" stopOpacity="0" />
          <Stop offset="1" stopColor="#000" stopOpacity="0.85" />
        </LinearGradient>
      </Defs>
      <Rect width="100%" height="100%" fill="url(#bottom-shade)" />
    </Svg>
  )
}

const foot: ViewStyle = { position: 'absolute', bottom: 0, width: '100%', pointerEvents: 'none' }
