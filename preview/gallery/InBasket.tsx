/*
 * Wraps a specimen in the basket's theme provider and a gesture root, taking the brand from the
 * kit's theme through useTheme so that callers needn't pass it.
 */
import type { ReactNode } from 'react'
import type { ViewStyle } from 'react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { BasketThemeProvider } from '../../src/basket/theme/BasketThemeProvider'
import { useTheme } from '../../src/design_kit'

/** The theme and the gesture area that the basket's views need. */
export const InBasket = ({ children, style }: { children: ReactNode; style?: ViewStyle }) => (
  <BasketThemeProvider brand={useTheme().brand}>
    <GestureHandlerRootView style={[ground, style]}>{children}</GestureHandlerRootView>
  </BasketThemeProvider>
)

/**
 * Comes before the caller's style in the list, so the caller can override the padding or the
 * colour.
 */
const ground: ViewStyle = { paddingTop: 10, backgroundColor: '#f1f1f1' }
