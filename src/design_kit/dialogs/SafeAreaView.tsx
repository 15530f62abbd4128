import { windowInsets } from '../../platform/windowInsets'
import { View, type ViewProps } from '../primitives/View'

/** The box around what covers the whole screen. The shell keeps its screens inside the safe area already, but not dialogs. */
export function SafeAreaView({ style, ...props }: ViewProps) {
  const { top, bottom } = windowInsets()
  return <View {...props} style={[{ paddingTop: top, paddingBottom: bottom }, style]} />
}
