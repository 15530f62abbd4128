import { View, type ViewStyle } from 'react-native'
import { Svg } from '../../design_kit'
import { groceryNavigation } from '../navigation'
import { groceryTheme } from './groceryTheme'
import { TrackedTouchable } from './TrackedTouchable'
import { Typography } from './Typography'

/** A screen's title, with the way back. */
export const Toolbar = ({ title, noMargin = false, onBack = groceryNavigation.back }: ToolbarProps) => (
  <View style={{ height: noMargin ? 60 : 70 }}>
    <View style={bar}>
      <TrackedTouchable
        testID="BTN_TOOLBAR_BACK"
        accessibilityLabel="Voltar"
        onPress={() => void onBack()}
        style={arrow}
      >
        <Svg image="icon-arrow-left" width={20} height={20} fill={groceryTheme.colors.darkGrey} />
      </TrackedTouchable>
      <Typography role="heading" preset="title" textAlign="center" numberOfLines={1} style={{ flex: 1 }}>
        {title}
      </Typography>
      <View style={arrow} />
    </View>
  </View>
)
type ToolbarProps = { title: string; noMargin?: boolean; onBack?: () => unknown }

const bar: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  height: 60,
  backgroundColor: 'white',
  boxShadow: '0 4px 5px rgba(112, 112, 112, 0.15)',
  elevation: 5,
}
const arrow: ViewStyle = { width: 50, height: 50, alignItems: 'center', justifyContent: 'center' }
