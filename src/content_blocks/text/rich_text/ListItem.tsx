import type { ReactNode } from 'react'
import { View, type ViewStyle } from 'react-native'
import { Text } from '../../../brand_views'

/** An item of a list after its number or a bullet, set in by the depth of its list. */
export function ListItem({ depth, number, colours, children }: ListItemProps) {
  return (
    <View style={[item, { marginLeft: 16 * depth }]}>
      {number ? (
        <Text style={{ fontSize: 14, width: 24, color: colours.text }}>{number}.</Text>
      ) : (
        <View style={[bullet, { backgroundColor: colours.bullet }]} />
      )}
      <View style={{ flex: 1 }}>{children}</View>
    </View>
  )
}
type ListItemProps = {
  depth: number
  number?: number
  colours: { text: string; bullet: string }
  children: ReactNode
}

const item: ViewStyle = { flexDirection: 'row', marginVertical: 3 }
const bullet: ViewStyle = {
  width: 6,
  height: 6,
  borderRadius: 3,
  marginTop: 6,
  marginRight: 12,
  marginLeft: 6,
}
