/*
 * Draws a checkbox and a radio button that hold no state: what shows comes from `value`, and it
 * changes only when the caller passes a new one after `onChange`. Both share a press area larger
 * than the mark inside it.
 */
import { View, type ViewStyle } from 'react-native'
import { groceryTheme } from './groceryTheme'
import { SvgIcon } from './SvgIcon'
import { TrackedTouchable } from './TrackedTouchable'

/** A controlled checkbox: it shows `value`, and a press asks for the opposite. */
export const Checkbox = ({ value, onChange, name, testID }: ChoiceProps) => (
  <TrackedTouchable
    testID={testID}
    accessibilityRole="checkbox"
    aria-checked={value}
    accessibilityLabel={name}
    onPress={() => onChange(!value)}
    style={area}
  >
    <View style={[box, value && ticked]}>
      <View style={tick} />
    </View>
  </TrackedTouchable>
)

/** One of several things to choose. */
export const RadioButton = ({ value, onChange, name, testID }: ChoiceProps) => (
  <TrackedTouchable
    testID={testID}
    accessibilityRole="radio"
    aria-checked={value}
    accessibilityLabel={name}
    onPress={() => onChange(!value)}
    style={area}
  >
    <SvgIcon icon={value ? 'ICON_RADIO_CHECKED' : 'ICON_RADIO'} size={25} />
  </TrackedTouchable>
)
type ChoiceProps = {
  value: boolean
  /**
   * Gets the opposite of `value`, so pressing a radio button that is already chosen reports false.
   */
  onChange: (value: boolean) => void
  /** The label for screen readers. */
  name: string
  testID?: string
}

const area: ViewStyle = { alignItems: 'center', justifyContent: 'center', width: 44, height: 44 }
const box: ViewStyle = {
  alignItems: 'center',
  width: 20,
  height: 20,
  borderWidth: 1,
  borderRadius: 5,
  borderColor: groceryTheme.colors.grey,
}
const ticked: ViewStyle = { backgroundColor: groceryTheme.colors.primary }
/**
 * Two borders of a small box, turned by 45 degrees, make the tick. It is rendered in both states,
 * in white, and stands out once `ticked` colours the box behind it.
 */
const tick: ViewStyle = {
  top: '10%',
  width: '65%',
  height: '50%',
  borderLeftWidth: 2,
  borderBottomWidth: 2,
  borderColor: groceryTheme.colors.white,
  transform: [{ rotate: '-45deg' }],
}
