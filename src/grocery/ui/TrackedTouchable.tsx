import { Touchable, type TouchableProps } from '../../design_kit'
import { groceryAnalytics } from '../analytics'

/** Something to press, which is told of before the press counts. */
export function TrackedTouchable({ trackData, onPress, ...props }: TrackedTouchableProps) {
  function press() {
    if (trackData) groceryAnalytics.emit('click_button', trackData)
    onPress?.()
  }
  return <Touchable accessibilityRole="button" {...props} onPress={press} />
}
export type TrackedTouchableProps = TouchableProps & { trackData?: Record<string, unknown> }
