import { Image, Pressable, type ImageStyle, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../brand_views'
import type { AggregationOption } from '../../listing'
import { optionLabel, starsOf, type Filter } from './optionLabel'

/** One option of a filter; a rating's shows its stars. */
export function Chip({ filter, option, color, onPress }: ChipProps) {
  const { filtered = false } = option
  const label = optionLabel(filter, option).trim()
  const stars = starsOf(filter, option)
  return (
    <Pressable
      accessibilityRole="button"
      aria-selected={filtered}
      accessibilityLabel={stars ? `${stars} estrelas ${label}`.trim() : label}
      onPress={onPress}
      style={[chip, filtered && { backgroundColor: color, borderColor: color }]}
    >
      {Array.from({ length: stars }, (_star, index) => (
        <Image
          key={index}
          source={globalThis.assets.star}
          style={[star, { tintColor: filtered ? '#FFBF00' : '#D1D1D1' }]}
        />
      ))}
      {Boolean(label) && (
        <Text numberOfLines={1} style={[text, { color: filtered ? 'white' : color }]}>
          {label}
        </Text>
      )}
    </Pressable>
  )
}
type ChipProps = { filter: Filter; option: AggregationOption; color: string; onPress: () => void }

const chip: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  maxWidth: '100%',
  height: 36,
  gap: 3,
  paddingHorizontal: 14,
  backgroundColor: 'white',
  borderWidth: 1,
  borderColor: '#D8D8D8',
  borderRadius: 18,
}
const star: ImageStyle = { width: 14, height: 14 }
const text: TextStyle = { flexShrink: 1, fontSize: 14 }
