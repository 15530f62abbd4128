/*
 * Imitates the shape of a line with a shimmering picture and three bars of text.
 */
import { View, type ViewStyle } from 'react-native'
import { ShimmerLine } from '../../../design_kit'

/** Placeholder for a line while it loads. */
export const ProductLinePlaceholder = () => (
  <View style={block}>
    <ShimmerLine height={80} style={picture} />
    <View style={lines}>
      <ShimmerLine height={14} blocks={[30]} />
      <ShimmerLine height={14} />
      <ShimmerLine height={14} blocks={[40]} />
    </View>
  </View>
)

/**
 * With 12 of padding on each side, the height of 130 leaves 106, enough for the picture's 80 and
 * for the bars, which take 3 × 14 + 2 × 12 = 66.
 */
const block: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  height: 130,
  padding: 12,
  gap: 12,
  backgroundColor: 'white',
}
const picture: ViewStyle = { width: 80 }
const lines: ViewStyle = { flex: 1, gap: 12 }
