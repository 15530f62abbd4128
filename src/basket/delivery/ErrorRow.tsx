import { View, type TextStyle, type ViewStyle } from 'react-native'
import { Svg } from '../../design_kit'
import { Text } from '../theme/Text'

/** Tells why the basket can't be delivered. */
export const ErrorRow = ({ message }: { message: string }) => (
  <View accessibilityRole="alert" style={row}>
    <Text style={words}>{message}</Text>
    <Svg image="icon-alert-warning-circle" width={20} height={20} fill="#d50000" />
  </View>
)

const row: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  padding: 16,
  columnGap: 12,
  borderRadius: 4,
  backgroundColor: 'white',
}
const words: TextStyle = { flex: 1, fontSize: 14, color: '#d50000' }
