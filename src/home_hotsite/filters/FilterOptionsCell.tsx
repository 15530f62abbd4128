import { Image, Pressable, View, type ImageStyle, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../brand_views'
import { isPrice } from '../../core/listing_rules'
import type { AggregationOption } from '../../listing'
import { screenWidth } from '../../platform/screenSize'
import { Chip } from './Chip'
import { fitChips } from './fitChips'
import { isRating, type Filter } from './optionLabel'

/** A filter with its options as chips; a screen of its own shows those that don't fit. */
export function FilterOptionsCell({ filter, selectedColor, onSelectFilterOption, onShowAll }: CellProps) {
  const { chips, hidden } = fitChips(filter, screenWidth())
  if (!chips.length || isPointless(filter)) return null
  return (
    <View style={cell}>
      <Pressable
        accessibilityRole={hidden ? 'button' : 'header'}
        disabled={!hidden}
        onPress={onShowAll}
        style={head}
      >
        <Text style={heading}>{filter.title}</Text>
        {hidden > 0 && <Image source={globalThis.assets.arrow} resizeMode="contain" style={arrow} />}
      </Pressable>
      <View style={row}>
        {chips.map((option) => (
          <Chip
            key={option.value}
            filter={filter}
            option={option}
            color={selectedColor}
            onPress={() => onSelectFilterOption(option)}
          />
        ))}
        {hidden > 0 && (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={`mais ${hidden} em ${filter.title}`}
            onPress={onShowAll}
            style={more}
          >
            <Text style={[moreText, { color: selectedColor }]}>+ {hidden}</Text>
          </Pressable>
        )}
      </View>
    </View>
  )
}
type CellProps = {
  filter: Filter
  selectedColor: string
  onSelectFilterOption: (option: AggregationOption) => void
  /** Opens all options of the filter. */
  onShowAll: () => void
}

/** Whether the filter's only option begins with "0", so that choosing it makes no sense. */
function isPointless(filter: Filter) {
  const [first, ...others] = filter.options
  return !isPrice(filter) && !isRating(filter) && !others.length && Boolean(first?.title?.startsWith('0'))
}

const cell: ViewStyle = {
  paddingVertical: 12,
  paddingHorizontal: 16,
  borderBottomWidth: 1,
  borderColor: '#eee',
}
const head: ViewStyle = { flexDirection: 'row', alignItems: 'center', minHeight: 32 }
const heading: TextStyle = { flex: 1, fontSize: 16, fontWeight: 'bold', color: '#333' }
const arrow: ImageStyle = { width: 16, height: 16, tintColor: '#767676' }
const row: ViewStyle = { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginTop: 8 }
const more: ViewStyle = { height: 36, justifyContent: 'center', paddingHorizontal: 12 }
const moreText: TextStyle = { fontSize: 14, fontWeight: 'bold' }
