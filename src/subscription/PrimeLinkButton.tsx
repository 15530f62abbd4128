import { Text } from '../brand_views'
import { PushButton, type PushButtonLook } from '../design_kit'

/** A quiet row at the foot of the page. */
export const PrimeLinkButton = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <PushButton look={look} label={text} onPress={onPress} />
)

const look: PushButtonLook = {
  Text,
  text: { fontSize: 13, fontWeight: 'bold', color: '#666' },
  box: { height: 65, borderTopWidth: 1, borderTopColor: '#ddd' },
}
