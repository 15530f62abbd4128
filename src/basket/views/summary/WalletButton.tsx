/*
 * Draws a bordered button with a short text and, where the locale has one, the wallet's logo. The
 * border belongs to an outer view and the press handling to the LoadingWrapper inside it, which is
 * why the loading state leaves the border alone.
 */
import { View, type TextStyle, type ViewStyle } from 'react-native'
import { getLocale } from '../../texts/getLocale'
import { useBasketTheme } from '../../theme/BasketThemeProvider'
import { LoadingWrapper } from '../../theme/LoadingWrapper'
import { Text } from '../../theme/Text'

/** Pays with the group's wallet. While it loads, its border stays around the spinner. */
export function WalletButton({ onPress, isLoading }: { onPress: () => void; isLoading?: boolean }) {
  const { brandColorIvu } = useBasketTheme()
  // Held under a capitalised name because JSX would take a lowercase one for a built-in element.
  const Logo = getLocale().icons.ivu_logo
  return (
    <View style={[frame, { borderColor: brandColorIvu }]}>
      <LoadingWrapper
        accessibilityLabel="Comprar com Ivu"
        isLoading={isLoading}
        onPress={onPress}
        style={content}
      >
        <Text style={words}>comprar com</Text>
        {Logo && <Logo />}
      </LoadingWrapper>
    </View>
  )
}

const frame: ViewStyle = { height: 45, borderWidth: 2, borderRadius: 4, backgroundColor: 'white' }
/**
 * The frame's 45 less its two borders of 2 leaves exactly these 41; change the heights together.
 */
const content: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'center',
  height: 41,
  columnGap: 5,
}
const words: TextStyle = { fontSize: 11, lineHeight: 14, color: '#e60115' }
