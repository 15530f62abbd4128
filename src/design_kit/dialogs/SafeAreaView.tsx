import { StyleSheet } from 'react-native'
import { ReadableStatusBar } from '../../core/shell'
import { windowInsets } from '../../platform/windowInsets'
import { View, type ViewProps } from '../primitives/View'

/** The box around what covers the whole screen. The shell keeps its screens inside the safe area already, but not dialogs. */
export function SafeAreaView({ style, children, ...props }: ViewProps) {
  const { top, bottom } = windowInsets()
  return (
    <View {...props} style={[{ paddingTop: top, paddingBottom: bottom }, style]}>
      <ReadableStatusBar isDialog on={StyleSheet.flatten(style)?.backgroundColor} />
      {children}
    </View>
  )
}
