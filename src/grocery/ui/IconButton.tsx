import type { ViewStyle } from 'react-native'
import { SvgIcon, type SvgIconProps } from './SvgIcon'
import { TrackedTouchable, type TrackedTouchableProps } from './TrackedTouchable'

/** An icon to press, with room for a finger. `name` is its label for screen readers. */
export const IconButton = ({ icon, size = 20, name, style, ...props }: IconButtonProps) => (
  <TrackedTouchable {...props} accessibilityLabel={name} style={[area, style]}>
    <SvgIcon icon={icon} size={size} />
  </TrackedTouchable>
)
type IconButtonProps = Omit<TrackedTouchableProps, 'children' | 'accessibilityLabel'> &
  Pick<SvgIconProps, 'icon' | 'size'> & { name: string }

const area: ViewStyle = { alignItems: 'center', justifyContent: 'center', width: 44, height: 44 }
