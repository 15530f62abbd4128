import { Pressable, View, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../brand_views'
import { Svg } from '../../design_kit'
import { useUnfolding } from './useUnfolding'

/** A title that opens and closes the text below it. */
export function ExpandableCard({ title, text }: ExpandableCardProps) {
  const { turned, unfolded, toggle } = useUnfolding()
  if (!title || !text) return null
  return (
    <View>
      <Pressable
        accessibilityRole="button"
        aria-expanded={unfolded}
        onPress={toggle}
        style={({ pressed }) => [header, pressed && { opacity: 0.8 }]}
      >
        <Text style={heading}>{title}</Text>
        <Svg image="icon-arrow" width={15} height={15} fill="#888888" rotate={turned ? 180 : 0} />
      </Pressable>
      {unfolded && <Text style={body}>{text}</Text>}
    </View>
  )
}
type ExpandableCardProps = { title?: string; text?: string }

const header: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  margin: 10,
  padding: 10,
  borderWidth: 1,
  borderColor: '#e5e5e5',
  backgroundColor: '#f4f4f4',
}
const heading: TextStyle = { flex: 1, fontSize: 17, color: '#666' }
const body: TextStyle = { marginHorizontal: 20, marginVertical: 10, fontSize: 15, color: '#666' }
