import { ActivityIndicator, View, type ViewStyle } from 'react-native'
import { groceryTheme } from '../ui/groceryTheme'

/** Lies over everything while the customer waits for an answer. */
export const BusyOverlay = () => (
  <View aria-busy accessibilityLabel="Carregando" style={cover}>
    <View style={card}>
      <ActivityIndicator size="large" color={groceryTheme.colors.primary} />
    </View>
  </View>
)

const cover: ViewStyle = { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' }
const card: ViewStyle = {
  padding: 20,
  borderRadius: 10,
  backgroundColor: 'white',
  ...groceryTheme.shadow,
}
