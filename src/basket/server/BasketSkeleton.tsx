import { View, type ViewStyle } from 'react-native'
import { ShimmerLine } from '../../design_kit'
import { SummaryPlaceholder } from '../views/summary/SummaryPlaceholder'

/** Stands in for the basket until the session has described it. */
export const BasketSkeleton = () => (
  <View style={{ flex: 1, justifyContent: 'space-between' }}>
    <View style={card}>
      <ShimmerLine blocks={[60]} style={{ marginBottom: 10 }} />
      <ShimmerLine blocks={[40]} />
    </View>
    <SummaryPlaceholder />
  </View>
)

const card: ViewStyle = { margin: 10, padding: 12, borderRadius: 4, backgroundColor: 'white' }
