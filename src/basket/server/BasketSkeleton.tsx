import { View, type ViewStyle } from 'react-native'
import { FreightBoxPlaceholder } from '../views/freight/FreightBoxPlaceholder'
import { SummaryPlaceholder } from '../views/summary/SummaryPlaceholder'

/** Placeholder until the session has described the basket. */
export const BasketSkeleton = () => (
  <View style={{ flex: 1, justifyContent: 'space-between' }}>
    <View style={card}>
      <FreightBoxPlaceholder />
    </View>
    <SummaryPlaceholder />
  </View>
)

const card: ViewStyle = { margin: 10, padding: 12, borderRadius: 4, backgroundColor: 'white' }
