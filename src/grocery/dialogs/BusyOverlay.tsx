import { ActivityIndicator, View, type ViewStyle } from 'react-native'
import { groceryTheme } from '../ui/groceryTheme'

/** Shows that the customer waits for an answer. Over a dialog it keeps touches from it, which would change more. */
export const BusyOverlay = ({ blocks = false }: { blocks?: boolean }) => (
  <View
    aria-busy
    accessibilityLabel="Carregando"
    style={[cover, { pointerEvents: blocks ? 'auto' : 'none' }]}
  >
    <View style={card}>
      <ActivityIndicator size="large" color={groceryTheme.colors.primary} />
    </View>
  </View>
)

const cover: ViewStyle = { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' }
const card: ViewStyle = { padding: 20, borderRadius: 10, backgroundColor: 'white', ...groceryTheme.shadow }
