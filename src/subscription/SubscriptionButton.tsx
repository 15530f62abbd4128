import type { TextStyle, ViewStyle } from 'react-native'
import { Text } from '../brand_views'
import { Touchable } from '../design_kit'

export const red = '#E60014'

/** A wide button in the subscription's red: filled, or with a border only. */
export function SubscriptionButton({ text, filled, onPress }: SubscriptionButtonProps) {
  return (
    <Touchable
      accessibilityRole="button"
      onPress={onPress}
      style={[button, { backgroundColor: filled ? red : 'white' }]}
    >
      <Text style={[label, { color: filled ? 'white' : red }]}>{text}</Text>
    </Touchable>
  )
}
type SubscriptionButtonProps = { text: string; filled?: boolean; onPress: () => void }

const button: ViewStyle = {
  height: 48,
  marginTop: 12,
  alignItems: 'center',
  justifyContent: 'center',
  borderWidth: 1,
  borderColor: red,
  borderRadius: 4,
  overflow: 'hidden',
}
const label: TextStyle = { fontSize: 16, fontWeight: 'bold' }
