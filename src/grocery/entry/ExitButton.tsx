import type { ViewStyle } from 'react-native'
import { NativeBridge } from '../../core/shell'
import { IconButton } from '../ui/IconButton'

/** Leaves the grocery. */
export const ExitButton = ({ style }: { style?: ViewStyle }) => (
  <IconButton
    icon="ICON_ARROW_LEFT"
    size={18}
    name="Voltar"
    onPress={() => NativeBridge.Navigation.closeShellContainer()}
    style={style}
  />
)
