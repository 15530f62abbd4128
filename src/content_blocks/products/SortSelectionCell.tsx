/*
 * Draws one option of a radio choice as a row of fixed height. isChecked alone decides the blue
 * title, the checkmark and the state that assistive technology hears, and the row keeps none of it
 * itself: the mark moves only when the parent passes new values after onPress.
 */
import { Image, type ImageStyle, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../brand_views'
import { BrandManager } from '../../core/brand'
import { Touchable } from '../../design_kit'

/** A way to sort a list, with a mark on the chosen one. */
export function SortSelectionCell({ title, isChecked, onPress }: SortSelectionCellProps) {
  return (
    <Touchable onPress={onPress} accessibilityRole="radio" aria-checked={isChecked} style={row}>
      <Text style={[label, { fontSize: BrandManager.font.size.sm }, isChecked && { color: blue }]}>
        {title}
      </Text>
      {isChecked && <Image source={assets.checkmark} style={mark} />}
    </Touchable>
  )
}
type SortSelectionCellProps = { title: string; isChecked: boolean; onPress: () => void }

const blue = '#037AFF'
const row: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  height: 45,
  paddingHorizontal: 10,
  backgroundColor: 'white',
  borderBottomWidth: 1,
  borderBottomColor: '#DDDFE0',
}
/**
 * Grey for a title not chosen; the blue stands later in the style array and so overrides it.
 */
const label: TextStyle = { color: '#666' }
const mark: ImageStyle = { width: 25, height: 25, tintColor: blue }
