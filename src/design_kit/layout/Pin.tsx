import type { ViewStyle } from 'react-native'
import { View, type ViewProps } from '../primitives/View'
import { onPhone, type Responsive } from '../theme/responsive'

/** A box laid over its parent, at the given distances from the parent's edges. */
export function Pin({ top = edge, bottom = edge, left = edge, right = edge, style, ...props }: PinProps) {
  const place = { top: offset(top), bottom: offset(bottom), left: offset(left), right: offset(right) }
  return <View {...props} style={[over, place, style]} />
}
type PinProps = ViewProps & Partial<Record<'top' | 'bottom' | 'left' | 'right', Responsive<Distance>>>
type Distance = number | string

const edge = { xxs: '0' }
const over: ViewStyle = { position: 'absolute', zIndex: 10, width: '100%', overflow: 'hidden' }

/** The number 0 leaves an edge unset; the text "0" pins the box to it. */
function offset(value: Responsive<Distance>) {
  const distance = onPhone(value)
  return distance ? parseFloat(String(distance)) : undefined
}
