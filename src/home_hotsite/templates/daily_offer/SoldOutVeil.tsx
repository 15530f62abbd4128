/*
 * Lays a dark, see-through sheet over the whole of its parent with a slanted red band in the
 * middle that says the offer is sold out.
 */
import { StyleSheet, View, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../../brand_views'

/** Darkens an offer that is gone. */
export function SoldOutVeil() {
  return (
    <View style={veil}>
      <View style={band}>
        <Text style={words}>ESGOTADO</Text>
      </View>
    </View>
  )
}

const veil: ViewStyle = {
  ...StyleSheet.absoluteFill,
  alignItems: 'center',
  justifyContent: 'center',
  backgroundColor: 'rgba(0, 0, 0, 0.6)',
}
/**
 * Wider than the veil so that the ends of the tilted band reach past its sides; the parent has to
 * clip what sticks out.
 */
const band: ViewStyle = {
  width: '120%',
  alignItems: 'center',
  paddingVertical: 8,
  backgroundColor: '#ff3344',
  transform: [{ rotate: '15deg' }],
}
const words: TextStyle = { fontSize: 24, fontWeight: 'bold', color: 'white' }
