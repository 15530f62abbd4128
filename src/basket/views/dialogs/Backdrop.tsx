import type { ReactNode } from 'react'
import { Pressable, StyleSheet, View, type ViewStyle } from 'react-native'

/** Darkens the screen around a dialog. It needs a label if a press on it is the only way to close the dialog. */
export const Backdrop = ({ label, onPress, children }: BackdropProps) => (
  <View style={screen}>
    <Pressable
      accessible={Boolean(label)}
      tabIndex={label ? 0 : -1}
      accessibilityRole={label ? 'button' : undefined}
      accessibilityLabel={label}
      disabled={!onPress}
      onPress={onPress}
      style={StyleSheet.absoluteFill}
    />
    {children}
  </View>
)
type BackdropProps = { label?: string; onPress?: () => void; children: ReactNode }

const screen: ViewStyle = {
  flex: 1,
  alignItems: 'center',
  justifyContent: 'center',
  backgroundColor: '#000000b3',
}
