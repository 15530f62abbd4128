import { useEffect } from 'react'
import { View, type ViewStyle } from 'react-native'
import { openHomePage } from '../navigation/openers'
import { dispatchPageLoad } from '../session/analytics/dispatchers'
import { queryCache } from '../session/queryCache'
import { getLocale } from '../texts/getLocale'
import { BasketStatusBar } from '../theme/BasketStatusBar'
import { useBasketTheme } from '../theme/BasketThemeProvider'
import { Text } from '../theme/Text'
import { BrandButton } from '../views/BrandButton'

/** The basket with nothing in it. The next visit opens a new session. */
export function EmptyBasketScreen() {
  const { brand } = useBasketTheme()
  const { emptyBasket, icons } = getLocale()
  useEffect(() => {
    dispatchPageLoad({})
    queryCache().clear()
  }, [])
  return (
    <View style={page}>
      <BasketStatusBar />
      <View style={badge}>{icons.header_empty?.({ width: 48, height: 48 })}</View>
      <Text style={{ marginTop: 24, fontSize: 20, fontWeight: 'bold', color: '#333' }}>{emptyBasket}</Text>
      <Text style={{ marginTop: 10, marginBottom: 32, textAlign: 'center' }}>
        Continue com a sua busca por um produto, voltando para a página inicial ou saiba mais sobre as
        promoções do dia.
      </Text>
      <View style={{ alignSelf: 'stretch' }}>
        <BrandButton label="página inicial" onPress={() => openHomePage(brand)} />
      </View>
    </View>
  )
}

const page: ViewStyle = {
  flex: 1,
  alignItems: 'center',
  justifyContent: 'center',
  padding: 32,
  backgroundColor: '#f1f1f1',
}
const badge: ViewStyle = {
  width: 128,
  height: 128,
  alignItems: 'center',
  justifyContent: 'center',
  borderWidth: 12,
  borderColor: 'white',
  borderRadius: 64,
  backgroundColor: '#e9e9e9',
}
