/*
 * Draws a touchable row with a title, an optional icon and the number of chosen filters. It keeps
 * no state: the count is worked out from the props on every render, and a press is handed straight
 * to the caller.
 */
import { Image, View, type ImageStyle, type ViewStyle } from 'react-native'
import { Text } from '../../brand_views'
import { BrandManager } from '../../core/brand'
import { numberOfSelectedFiltersFormatted } from '../../core/listing_rules'
import { Touchable } from '../../design_kit'

/**
 * Taken from the counting function's first parameter, so the prop's type follows whatever that
 * function accepts.
 */
type Filters = Parameters<typeof numberOfSelectedFiltersFormatted>[0]

/** Opens the filters of a listing, and counts what is chosen in them. */
export function FilterButton({
  title,
  filters,
  onPress,
  fontSize = BrandManager.font.size.md,
  textColor = '#037AFF',
  backgroundColor = 'white',
  showFilterIcon = false,
  categoryFilterIds = [],
}: FilterButtonProps) {
  // Shared by title and count, so the two agree in size and colour; the count only adds bold. The
  // icon is tinted with the same textColor.
  const text = { fontSize, color: textColor }
  const count = numberOfSelectedFiltersFormatted(filters, categoryFilterIds)
  return (
    <Touchable accessibilityRole="button" onPress={onPress}>
      <View style={[row, { backgroundColor }]}>
        {showFilterIcon && (
          <Image source={globalThis.assets.filter} style={[icon, { tintColor: textColor }]} />
        )}
        <Text style={text}>{title}</Text>
        {count && <Text style={[text, { fontWeight: 'bold' }]}>{count}</Text>}
      </View>
    </Touchable>
  )
}
type FilterButtonProps = {
  title: string
  filters: Filters
  onPress: () => void
  fontSize?: number
  textColor?: string
  backgroundColor?: string
  showFilterIcon?: boolean
  /** A category chosen in one of these is the page's own, and doesn't count. */
  categoryFilterIds?: readonly string[]
}

/**
 * The height is fixed and overflow is cut, so a much larger fontSize needs a larger height too.
 */
const row: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  height: 35,
  paddingHorizontal: 10,
  borderRadius: 5,
  overflow: 'hidden',
}
const icon: ImageStyle = { width: 25, height: 25, marginRight: 8 }
