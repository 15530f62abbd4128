/*
 * Draws the kit's bar and lays a second, clear box over it that is as wide as the progress, so
 * that the marker can hang on that box's right end.
 */
import { View, type ViewStyle } from 'react-native'
import { ProgressBar as KitProgressBar } from '../../design_kit'
import { groceryTheme } from './groceryTheme'
import { SvgIcon } from './SvgIcon'

/** A percentage as a bar, with the grocery's mark where it has got to. */
export const ProgressBar = ({ value }: { value: number }) => (
  <View style={frame}>
    <KitProgressBar progress={value / 100} style={track} fillStyle={fill} />
    <View style={[reached, { width: `${Math.max(0, Math.min(100, value))}%` }]}>
      <View style={[marker, { right: value > 80 ? 0 : -35 }]}>
        <SvgIcon icon="ICON_FENNU_IMG" size={15} />
      </View>
    </View>
  </View>
)

const { colors, borderRadius, spacing, shadow } = groceryTheme
const frame: ViewStyle = { marginVertical: spacing.md }
const track: ViewStyle = {
  height: 4,
  borderRadius: borderRadius.default,
  backgroundColor: colors.lightGrey,
}
const fill: ViewStyle = { height: 4, backgroundColor: colors.primary }
const reached: ViewStyle = { position: 'absolute', top: 0, height: 4 }
/**
 * The marker is 35 wide and high, an icon of 15 with 10 around it. At `right: -35` it sits just
 * past the end; above 80 it stays inside, so it can't leave the bar.
 */
const marker: ViewStyle = {
  position: 'absolute',
  top: -15,
  padding: spacing.sm,
  borderRadius: 100,
  backgroundColor: colors.white,
  ...shadow,
}
