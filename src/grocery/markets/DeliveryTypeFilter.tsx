/*
 * Shows the store slice's chosen way as two segments and writes the tapped one back. The slice
 * alone holds the choice, so the market cards that read it follow at once.
 */
import type { ViewStyle } from 'react-native'
import { SegmentedControl } from '../../design_kit'
import { useGrocery, useGroceryDispatch } from '../store/GroceryState'
import { groceryTheme } from '../ui/groceryTheme'
import { storeActions } from './storeSlice'

/** Chooses between delivery and pick-up. */
export function DeliveryTypeFilter() {
  const dispatch = useGroceryDispatch()
  // Doubles as the segment's index, so the labels must keep their order: 0 is "Delivery", 1 is
  // "Retirar na loja".
  const current = useGrocery(({ store }) => store.currentDelivery)
  return (
    <SegmentedControl
      values={['Delivery', 'Retirar na loja']}
      disable={false}
      selectedIndex={current}
      onChange={(index) => dispatch(storeActions.storeSelectedCurrentDeliveryType(index))}
      style={{ margin: 15 }}
      segmentControlStyle={track}
      activeSegmentStyle={{ borderRadius: 1000, backgroundColor: colors.primary }}
      selectedTextStyle={{ ...text, color: colors.white }}
      unSelectedTextStyle={{ ...text, color: colors.darkGrey }}
    />
  )
}

/**
 * The component reads these only when it renders, after the module has loaded. Among themselves
 * their order matters, as the next two need values from this line.
 */
const { colors, shadow, text: texts } = groceryTheme
const text = { fontSize: 16, fontWeight: texts.fontWeight.bold }
const track: ViewStyle = { height: 52, borderRadius: 1000, backgroundColor: colors.white, ...shadow }
