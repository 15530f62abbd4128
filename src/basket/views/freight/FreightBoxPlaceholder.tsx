import { View, type ViewStyle } from 'react-native'
import { ShimmerLine } from '../../../design_kit'

/** Placeholder for the delivery while it loads. */
export const FreightBoxPlaceholder = () => (
  <View style={box}>
    <ShimmerLine blocks={[15, 74]} />
    <ShimmerLine blocks={[20, 69]} />
  </View>
)

const box: ViewStyle = { height: 45, justifyContent: 'center', gap: 8 }
