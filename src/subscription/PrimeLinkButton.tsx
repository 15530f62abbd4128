import type { TextStyle, ViewStyle } from 'react-native'
import { Text } from '../brand_views'
import { Touchable } from '../design_kit'

/** A quiet row at the foot of the page. */
export const PrimeLinkButton = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Touchable accessibilityRole="button" onPress={onPress} style={row}>
    <Text style={label}>{text}</Text>
  </Touchable>
)

const row: ViewStyle = {
  height: 65,
  alignItems: 'center',
  justifyContent: 'center',
  borderTopWidth: 1,
  borderTopColor: '#ddd',
}
const label: TextStyle = { fontSize: 13, fontWeight: 'bold', color: '#666' }
