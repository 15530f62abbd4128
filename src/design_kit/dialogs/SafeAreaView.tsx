import { View, type ViewProps } from '../primitives/View'

/** The box around a dialog's sheet. The shell keeps its screens inside the safe area already. */
export function SafeAreaView(props: ViewProps) {
  return <View {...props} />
}
