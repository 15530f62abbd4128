/*
 * Lays a half-transparent black veil with a centred number, such as +2, over its parent view.
 */
import { View, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../../brand_views'
import { BrandManager } from '../../../core/brand'

/** Covers the last picture where there are more products than pictures. */
export const MorePictures = ({ count }: { count: number }) => (
  <View style={veil}>
    <Text style={[text, { fontSize: BrandManager.font.size.xxl }]}>+{count}</Text>
  </View>
)

/**
 * It takes its size from the parent, and has to follow the picture there to be drawn above it.
 */
const veil: ViewStyle = {
  position: 'absolute',
  inset: 0,
  alignItems: 'center',
  justifyContent: 'center',
  backgroundColor: 'rgba(0,0,0,0.6)',
}
const text: TextStyle = { color: 'white', fontWeight: 'bold' }
