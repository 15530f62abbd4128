import type { ViewStyle } from 'react-native'
import { Loading, View } from '../design_kit'

export const GarageLoading = () => (
  <View style={middle}>
    <Loading size="lg" />
  </View>
)

const middle: ViewStyle = { flex: 1, alignItems: 'center', justifyContent: 'center' }
