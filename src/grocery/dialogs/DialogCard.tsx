import type { ReactNode } from 'react'
import { ScrollView, View, type ViewStyle } from 'react-native'
import { groceryTheme } from '../ui/groceryTheme'

/** The white card that a dialog's content stands on; it scrolls where a phone is too small. */
export const DialogCard = ({ children }: { children: ReactNode }) => (
  <View style={card}>
    <ScrollView bounces={false} keyboardShouldPersistTaps="handled" contentContainerStyle={content}>
      {children}
    </ScrollView>
  </View>
)

const { spacing, borderRadius, colors } = groceryTheme
const card: ViewStyle = {
  alignSelf: 'center',
  width: '80%',
  maxWidth: 420,
  maxHeight: '90%',
  borderRadius: borderRadius.default,
  backgroundColor: colors.white,
}
const content: ViewStyle = { padding: spacing.md, gap: spacing.sm }
