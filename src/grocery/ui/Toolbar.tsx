import { View, type ViewStyle } from 'react-native'
import { groceryNavigation } from '../navigation'
import { groceryTheme } from './groceryTheme'
import { IconButton } from './IconButton'
import { Typography } from './Typography'

/** A screen's title, with the way back. */
export const Toolbar = ({ title, noMargin = false, onBack = groceryNavigation.back }: ToolbarProps) => (
  <View style={{ height: noMargin ? 60 : 70, zIndex: 1 }}>
    <View style={bar}>
      <IconButton testID="BTN_TOOLBAR_BACK" icon="ICON_ARROW_LEFT" name="Voltar" onPress={() => onBack()} />
      <Typography
        role="heading"
        fontSize="title"
        fontWeight="bold"
        textAlign="center"
        numberOfLines={1}
        style={{ flex: 1, marginRight: 44 }}
      >
        {title}
      </Typography>
    </View>
  </View>
)
type ToolbarProps = {
  title?: string
  /** Without a gap below. */
  noMargin?: boolean
  /** What a press on the arrow does, unless it goes back in the grocery. */
  onBack?: () => unknown
}

const bar: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  height: 60,
  padding: groceryTheme.spacing.sm,
  backgroundColor: groceryTheme.colors.white,
  boxShadow: '0 4px 5px rgba(112, 112, 112, 0.15)',
  elevation: 5,
}
