import { ActivityIndicator, View, type ViewStyle } from 'react-native'
import { groceryTheme } from '../ui/groceryTheme'

/** Shows that a request is on its way. Over a dialog it also blocks touches, which would change more. */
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
