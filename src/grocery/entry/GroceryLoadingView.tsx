import { View, type ViewStyle } from 'react-native'
import { Loading, SafeAreaView } from '../../design_kit'
import { groceryTheme } from '../ui/groceryTheme'
import { ExitButton } from './ExitButton'

/** Shows until the partner knows the customer. It can be left, since the shell may never answer the login. */
export const GroceryLoadingView = () => (
  <SafeAreaView style={page}>
    <ExitButton style={exit} />
    <View aria-busy style={middle}>
      <Loading size="lg" color={groceryTheme.colors.primary} />
    </View>
  </SafeAreaView>
)

const page: ViewStyle = { flex: 1, backgroundColor: 'white' }
/** Where the home has its own. */
const exit: ViewStyle = { marginTop: 10, marginLeft: groceryTheme.spacing.md }
const middle: ViewStyle = { flex: 1, alignItems: 'center', justifyContent: 'center', marginBottom: 54 }
