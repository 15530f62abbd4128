/*
 * Draws the first entries of a list as rows, with an optional heading above them. It is generic
 * over the entry, so keyExtractor and onPress get the caller's own type back. The cut to
 * maxPreviewItems comes first and empty entries are skipped after it, so a gap among the first six
 * leaves five rows, not six.
 */
import { View, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../../brand_views'
import { BrandManager } from '../../../core/brand'
import { SuggestionListItem, type Suggestion } from './SuggestionListItem'

/** A plain list of names to press, under a heading where it has one. */
export function SuggestionList<Item extends Suggestion>(props: SuggestionListProps<Item>) {
  const { data, title, maxPreviewItems, keyExtractor, onPress, showSearchIcon } = props
  // Without entries the heading goes too.
  if (!data?.length) return null
  return (
    <View>
      {title && (
        <View style={heading}>
          <Text style={[text, { fontSize: BrandManager.font.size.lg }]}>{title}</Text>
        </View>
      )}
      {data
        .slice(0, maxPreviewItems)
        .map(
          (item, index) =>
            item && (
              <SuggestionListItem
                key={keyExtractor(item, index)}
                item={item}
                showSearchIcon={showSearchIcon}
                onPress={onPress}
              />
            ),
        )}
    </View>
  )
}
type SuggestionListProps<Item> = {
  data?: Item[] | null
  title?: string
  /** How many of them show; all where this is missing. */
  maxPreviewItems?: number
  /**
   * Gets the place in the list, gaps included; the keys must differ within one list.
   */
  keyExtractor: (item: Item, index: number) => string
  onPress: (item: Item) => void
  showSearchIcon?: boolean
}

/**
 * The height includes padding and border, so 80 - 35 - 1 = 44 remain for the title, which sits
 * low.
 */
const heading: ViewStyle = {
  height: 80,
  paddingTop: 35,
  paddingHorizontal: 14,
  backgroundColor: 'white',
  borderBottomWidth: 1,
  borderBottomColor: '#D8D8D8',
}
const text: TextStyle = { fontWeight: 'bold', color: '#4A4A4A' }
