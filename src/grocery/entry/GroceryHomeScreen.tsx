import { ScrollView, type ViewStyle } from 'react-native'
import { GroceryHomeHeader } from './GroceryHomeHeader'

/** The markets near the customer. */
export const GroceryHomeScreen = () => (
  <ScrollView style={page}>
    <GroceryHomeHeader />
  </ScrollView>
)

const page: ViewStyle = { flex: 1, backgroundColor: 'white' }
