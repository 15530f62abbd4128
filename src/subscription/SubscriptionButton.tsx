import type { ViewStyle } from 'react-native'
import { Text } from '../brand_views'
import { PushButton, type PushButtonLook } from '../design_kit'

export const red = '#E60014'

/** A wide button in the subscription's red: filled, or with a border only. */
export const SubscriptionButton = ({ text, filled, onPress }: SubscriptionButtonProps) => (
  <PushButton look={filled ? full : outlined} label={text} onPress={onPress} />
)
type SubscriptionButtonProps = { text: string; filled?: boolean; onPress: () => void }

const box: ViewStyle = {
  height: 48,
  marginTop: 12,
  borderWidth: 1,
  borderColor: red,
  borderRadius: 4,
  overflow: 'hidden',
}
const lookIn = (color: string, backgroundColor: string): PushButtonLook => ({
  Text,
  text: { fontSize: 16, fontWeight: 'bold', color },
  box: { ...box, backgroundColor },
})
const full = lookIn('white', red)
const outlined = lookIn(red, 'white')
