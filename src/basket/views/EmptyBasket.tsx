/*
 * Tells the customer that the basket is empty and offers a button to the brand's home page.
 * Mounting it has a side effect: the saved delivery option is cleared, so render it just when the
 * basket is known to be empty, not while it is still loading. The title and icon come from the
 * locale, the brand from the theme.
 */
import { useEffect } from 'react'
import { View, type TextStyle, type ViewStyle } from 'react-native'
import { orElse } from '../../core/failures'
import { openHomePage } from '../navigation/openers'
import { cleanPersistentFreight } from '../shell/persistedPlace'
import { getLocale } from '../texts/getLocale'
import { useBasketTheme } from '../theme/BasketThemeProvider'
import { Text } from '../theme/Text'
import { BrandButton } from './BrandButton'

/** The page of an empty basket. It removes the saved delivery option: the next basket starts with the default. */
export function EmptyBasket() {
  const { brand } = useBasketTheme()
  const { icons, emptyBasket } = getLocale()
  // The empty dependency list runs this once per mount, after the first render. `void` drops the
  // result, because React would take a returned value for the effect's cleanup function.
  useEffect(() => void orElse('cleanPersistentFreight', undefined, cleanPersistentFreight), [])
  return (
    <View style={column}>
      <View style={badge}>{icons.header_empty?.({ width: 48, height: 48 })}</View>
      <Text accessibilityRole="header" style={title}>
        {emptyBasket}
      </Text>
      <Text style={words}>
        Continue com a sua busca por um produto, voltando para a página inicial ou saiba mais sobre as
        promoções do dia.
      </Text>
      <View style={{ alignSelf: 'stretch' }}>
        <BrandButton
          label="página inicial"
          onPress={() => openHomePage(brand)}
          style={{ marginBottom: 0 }}
          labelStyle={{ lineHeight: 24 }}
        />
      </View>
    </View>
  )
}

const column: ViewStyle = {
  flex: 1,
  alignItems: 'center',
  justifyContent: 'center',
  padding: 24,
  backgroundColor: '#f1f1f1',
}
/**
 * A radius of 55, half of 110, makes a circle. The 8-point border lies inside that size, which
 * leaves 94 points across for the 48-point icon.
 */
const badge: ViewStyle = {
  width: 110,
  height: 110,
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: 55,
  borderWidth: 8,
  borderColor: 'white',
  backgroundColor: '#e5e5e5',
}
const title: TextStyle = {
  marginTop: 16,
  fontSize: 30,
  lineHeight: 36,
  textAlign: 'center',
  fontWeight: 'bold',
  color: '#333',
}
/**
 * Sets no size or colour, so the 16 and #666 of the basket's `Text` apply.
 */
const words: TextStyle = { marginVertical: 20, textAlign: 'center' }
