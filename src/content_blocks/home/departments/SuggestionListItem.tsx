/*
 * Draws one entry of a list as a pressable row, with a search icon where asked for. The entry may
 * be a plain text or an object, and a press hands back that same entry rather than the text shown.
 */
import { Image, type ImageStyle, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../../brand_views'
import { BrandManager } from '../../../core/brand'
import { Touchable } from '../../../design_kit'

/** A text, or something with a name. */
export type Suggestion = string | { [field: string]: unknown }

export function SuggestionListItem<Item extends Suggestion>(props: SuggestionListItemProps<Item>) {
  // The text is the entry itself or its `name`, turned into a string: a name of 7 shows as '7',
  // and a missing one as an empty row.
  const { item, onPress, showSearchIcon } = props
  return (
    <Touchable onPress={() => onPress(item)} style={row}>
      {showSearchIcon && <Image source={assets.search} style={icon} />}
      <Text numberOfLines={2} style={[text, { fontSize: BrandManager.font.size.lg }]}>
        {typeof item === 'string' ? item : String(item.name ?? '')}
      </Text>
    </Touchable>
  )
}
type SuggestionListItemProps<Item> = { item: Item; onPress: (item: Item) => void; showSearchIcon?: boolean }

const row: ViewStyle = {
  height: 60,
  paddingHorizontal: 14,
  flexDirection: 'row',
  alignItems: 'center',
  backgroundColor: 'white',
  borderBottomWidth: 1,
  borderBottomColor: '#D8D8D8',
}
const icon: ImageStyle = { width: 25, height: 25, marginRight: 10 }
/**
 * Lets a long text shrink to the row's width and wrap beside the icon instead of running past the
 * edge.
 */
const text: TextStyle = { flexShrink: 1, fontWeight: 'bold', color: '#4A4A4A' }
