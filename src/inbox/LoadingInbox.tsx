import { View, type ViewStyle } from 'react-native'
import { LoadingSpinner } from '../brand_views'

export const LoadingInbox = () => (
  <View style={page}>
    <LoadingSpinner />
  </View>
)

const page: ViewStyle = { flex: 1, backgroundColor: '#f1f1f1' }
