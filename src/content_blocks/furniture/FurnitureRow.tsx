/*
 * Draws one pressable line from a group of the page's filters: its title in lower case, a count of
 * chosen options, and an arrow. Nothing is kept here, so the count and the colour follow the group
 * passed in, and a press is handed to the caller.
 */
import { View, type ViewStyle } from 'react-native'
import { BrandManager } from '../../core/brand'
import { Badge, Svg, Text, Touchable } from '../../design_kit'
import type { SearchAggregation } from '../../listing'

/** A filter with the number of its chosen options; it opens the panel where they are chosen. */
export function FurnitureRow({ group, onPress }: { group: SearchAggregation; onPress: () => void }) {
  // The defaults stand in for missing fields, so a group without options still draws.
  const { title = '', filtered, options = [] } = group
  // One colour serves title, line and arrow; the pale one marks a row with nothing to choose.
  const color = options.length ? BrandManager.colors.darkGray : '#DFDFDF'
  return (
    <Touchable onPress={onPress} style={[row, { borderBottomColor: color }]}>
      <Text style={{ flex: 1, color }}>{title.toLowerCase()}</Text>
      {filtered && (
        <Badge variant="primary" style={{ alignSelf: 'center' }}>
          {options.filter((option) => option.filtered).length}
        </Badge>
      )}
      <View style={{ marginLeft: 8 }}>
        <Svg image="icon-right-arrow" width={13} height={13} fill={color} />
      </View>
    </Touchable>
  )
}

const row: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  height: 50,
  marginBottom: 5,
  borderBottomWidth: 1,
  backgroundColor: 'white',
}
