import type { ReactNode } from 'react'
import { StyleSheet, View, type ViewStyle } from 'react-native'
import { Path, Svg } from 'react-native-svg'

/** A piece of a town map, with content at its bottom. */
export const MapBackground = ({ children }: { children: ReactNode }) => (
  <View style={band}>
    <Svg viewBox="0 0 263 100" preserveAspectRatio="xMidYMid slice" style={StyleSheet.absoluteFill}>
      <Path d="M0 0h263v100H0z" fill="#e9ede6" />
      <Path d="M150 0h60l14 38-52 10zM12 58l44-12 12 54H20z" fill="#cfe3c0" />
      <Path
        d="M0 34 100 18 263 52M70 0l28 100M180 0l-24 100M0 76l263-14"
        stroke="#fff"
        strokeWidth={6}
        fill="none"
      />
      <Path
        d="M30 0 52 100M130 0l-6 100M226 0l-8 100M0 12l263 8M0 54l263-22"
        stroke="#fff"
        strokeWidth={2.5}
        fill="none"
      />
    </Svg>
    {children}
  </View>
)

const band: ViewStyle = { width: '100%', aspectRatio: 2.63, justifyContent: 'flex-end' }
