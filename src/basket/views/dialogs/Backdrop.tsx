import type { ReactNode } from 'react'
import { Pressable, StyleSheet, View, type ViewStyle } from 'react-native'

/** Darkens the screen around a dialog. */
export const Backdrop = ({ onPress, children }: { onPress?: () => void; children: ReactNode }) => (
  <View style={screen}>
    <Pressable
      accessibilityLabel="Fechar"
      disabled={!onPress}
      onPress={onPress}
      style={StyleSheet.absoluteFill}
    />
    {children}
  </View>
)

const screen: ViewStyle = {
  flex: 1,
  alignItems: 'center',
  justifyContent: 'center',
  backgroundColor: '#000000b3',
}
