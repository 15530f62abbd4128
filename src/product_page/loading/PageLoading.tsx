import type { ViewStyle } from 'react-native'
import { Loading, View } from '../../design_kit'

/** The spinner while a page loads. */
export const PageLoading = () => (
  <View style={centred}>
    <Loading size="lg" variant="primary" />
  </View>
)

const centred: ViewStyle = { flex: 1, alignItems: 'center', justifyContent: 'center' }
