/*
 * Stands in for the footer with five shimmering bars in a white panel with the same top border as
 * the loaded drawer.
 */
import { View, type ViewStyle } from 'react-native'
import { ShimmerLine } from '../../../design_kit'

/** Placeholder for the basket's footer while it loads. */
export const SummaryPlaceholder = () => (
  <View style={panel}>
    <ShimmerLine blocks={[40]} />
    <ShimmerLine blocks={[35]} />
    <ShimmerLine blocks={[32]} height={20} />
    <ShimmerLine blocks={[60]} height={14} />
    <ShimmerLine height={45} style={{ borderRadius: 4 }} />
  </View>
)

/**
 * Padding and the four gaps use 80 of the fixed height, so the five bars must fit in less than
 * 110.
 */
const panel: ViewStyle = {
  height: 190,
  gap: 10,
  padding: 20,
  backgroundColor: 'white',
  borderTopWidth: 1,
  borderTopColor: '#e5e5e5',
}
