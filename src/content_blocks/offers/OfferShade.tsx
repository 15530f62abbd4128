import { StyleSheet } from 'react-native'
import { Defs, LinearGradient, Rect, Stop, Svg } from 'react-native-svg'

/** Darkens the lower part of an offer, where white text stands. */
export const OfferShade = () => (
  <Svg width="100%" height="100%" style={StyleSheet.absoluteFill}>
    <Defs>
      <LinearGradient id="offer-shade" x1="0" y1="0" x2="0" y2="1">
        <Stop offset="0.4" stopColor="#000" stopOpacity="0" />
        <Stop offset="0.6" stopColor="#000" stopOpacity="0.1" />
        <Stop offset="1" stopColor="#000" stopOpacity="0.8" />
      </LinearGradient>
    </Defs>
    <Rect width="100%" height="100%" fill="url(#offer-shade)" />
  </Svg>
)
