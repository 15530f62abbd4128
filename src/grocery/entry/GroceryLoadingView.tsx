import { View, type ViewStyle } from 'react-native'
import { Loading } from '../../design_kit'
import { groceryTheme } from '../ui/groceryTheme'

/** Shows until the partner knows the customer. */
export const GroceryLoadingView = () => (
  <View aria-busy style={page}>
    <Loading size="lg" color={groceryTheme.colors.primary} />
  </View>
)

const page: ViewStyle = { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'white' }
