/*
 * Wraps a touchable's press handler so that `trackData`, if given, is emitted first.
 */
import { Touchable, type TouchableProps } from '../../design_kit'
import { groceryAnalytics } from '../analytics'

/** Something to press. Analytics hear of a press before it acts. */
export const TrackedTouchable = ({ trackData, onPress, ...props }: TrackedTouchableProps) => (
  <Touchable {...props} onPress={tracked(trackData, onPress)} />
)
export type TrackedTouchableProps = TouchableProps & { trackData?: Record<string, unknown> }

export const tracked = (trackData: TrackedTouchableProps['trackData'], onPress?: () => unknown) => () => {
  // Emitting comes before the handler, so the press is reported even if the handler throws.
  if (trackData) groceryAnalytics.emit('click_button', trackData)
  return onPress?.()
}
