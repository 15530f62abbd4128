import { View, type ViewStyle } from 'react-native'
import { Loading } from '../../design_kit'
import { groceryTheme } from '../ui/groceryTheme'

/** Shows that a request is on its way. Over a dialog it also blocks touches, which would change more. */
export const BusyOverlay = ({ blocks = false }: { blocks?: boolean }) => (
  <View aria-busy style={[cover, { pointerEvents: blocks ? 'auto' : 'none' }]}>
    <View style={card}>
      <Loading size="lg" color={groceryTheme.colors.primary} />
    </View>
  </View>
)

const cover: ViewStyle = { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center' }
const card: ViewStyle = { padding: 20, borderRadius: 10, backgroundColor: 'white', ...groceryTheme.shadow }
