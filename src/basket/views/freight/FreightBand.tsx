/*
 * Paints a fixed, invented map and lays its children over it. The drawing is positioned
 * absolutely, so the children and the padding set the band's height, and it comes first so that
 * they are painted on top. With `slice` it scales to cover the band and crops the rest: a band of
 * 360 by 240 doubles it and cuts 180 from each side.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View, type ViewStyle } from 'react-native'
import { Path, Rect, Svg } from 'react-native-svg'
import { raised } from '../../../platform/raised'

/** The header of the classic basket, with a map behind the delivery card. */
export const FreightBand = ({ children }: { children: ReactNode }) => (
  <View style={band}>
    <Svg
      width="100%"
      height="100%"
      style={StyleSheet.absoluteFill}
      viewBox="0 0 360 120"
      preserveAspectRatio="xMidYMid slice"
    >
      <Rect width="360" height="120" fill="#eef0ec" />
      <Path d="M236 0h66l14 38-58 22z" fill="#d5e8cd" />
      <Path d="M0 96c50-22 92 10 140-4s66-34 108-20 70 12 112-4v52H0z" fill="#cfe3f1" />
      <Path d={streets} stroke="white" strokeWidth="5" fill="none" />
      <Path d="M-10 62C70 40 150 66 214 40S330 22 370 34" stroke="#f8e3a6" strokeWidth="8" fill="none" />
    </Svg>
    {children}
  </View>
)

/**
 * Each `M` begins another street, so one path draws them all. They start and end outside the 360
 * by 120 view, which hides their ends.
 */
const streets = 'M30-5 62 125M104-5l22 130M178-5l14 130M232-5l38 130M310-5l26 130M-5 22l370-16M-5 92l370-20'
const band: ViewStyle = {
  ...raised(1),
  marginBottom: 12,
  paddingTop: 12,
  paddingHorizontal: 12,
  paddingBottom: 2,
  backgroundColor: 'white',
  borderBottomWidth: 1,
  borderBottomColor: '#0000001a',
  overflow: 'hidden',
}
