import type { TextStyle, ViewStyle } from 'react-native'
import { getLocale } from '../../texts/getLocale'
import { useBasketTheme } from '../../theme/BasketThemeProvider'
import { LoadingWrapper } from '../../theme/LoadingWrapper'
import { Text } from '../../theme/Text'

/** Pays with the group's wallet. */
export function WalletButton({ onPress, isLoading }: { onPress: () => void; isLoading?: boolean }) {
  const { brandColorIvu } = useBasketTheme()
  const Logo = getLocale().icons.ivu_logo
  return (
    <LoadingWrapper
      accessibilityLabel="Comprar com Ivu"
      isLoading={isLoading}
      onPress={onPress}
      style={[box, { borderColor: brandColorIvu }]}
    >
      <Text style={words}>comprar com</Text>
      {Logo && <Logo />}
    </LoadingWrapper>
  )
}

const box: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'center',
  height: 45,
  columnGap: 5,
  borderWidth: 2,
  borderRadius: 4,
  backgroundColor: 'white',
}
const words: TextStyle = { fontSize: 11, lineHeight: 14, color: '#e60115' }
