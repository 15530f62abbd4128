import { Image, Pressable, View, type ImageStyle, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../brand_views'
import { formatNumber } from '../../core/formats'
import type { AggregationOption } from '../../listing'
import { osName } from '../../platform/os'

/** An option of a filter as a row that can be ticked. */
export function FilterOptionCell({ option, selectedColor, onPress }: FilterOptionCellProps) {
  const { title, count = 0, filtered = false } = option
  const tick = tickOf(filtered)
  return (
    <Pressable accessibilityRole="checkbox" aria-checked={filtered} onPress={onPress} style={row}>
      <View style={{ flex: 1 }}>
        <Text style={[name, filtered && { color: selectedColor, fontWeight: 'bold' }]}>{title}</Text>
        {count > 0 && (
          <Text style={note}>{count === 1 ? '1 produto' : `${formatNumber(count)} produtos`}</Text>
        )}
      </View>
      {tick && <Image source={tick} style={[box, { tintColor: filtered ? selectedColor : '#ccc' }]} />}
    </Pressable>
  )
}
type FilterOptionCellProps = { option: AggregationOption; selectedColor: string; onPress: () => void }

/** An iPhone marks what is chosen and nothing else. */
function tickOf(isChosen: boolean) {
  const { checkedBox, uncheckedBox, checkmark } = globalThis.assets
  if (osName === 'ios') return isChosen ? checkmark : undefined
  return isChosen ? checkedBox : uncheckedBox
}

const row: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  minHeight: 56,
  gap: 12,
  paddingVertical: 8,
  paddingHorizontal: 16,
  borderBottomWidth: 1,
  borderColor: '#eee',
}
const name: TextStyle = { fontSize: 15, color: '#666' }
const note: TextStyle = { marginTop: 2, fontSize: 12, color: '#666' }
const box: ImageStyle = { width: 24, height: 24 }
