import { ActivityIndicator, View, type ViewStyle } from 'react-native'
import { groceryTheme } from '../ui/groceryTheme'

/** Shows until the partner knows the customer. */
export const GroceryLoadingView = () => (
  <View aria-busy style={page}>
    <ActivityIndicator size="large" color={groceryTheme.colors.primary} />
  </View>
)

const page: ViewStyle = { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'white' }
