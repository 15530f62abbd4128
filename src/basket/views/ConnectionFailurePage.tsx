/*
 * Fills the screen with a message about the failed connection and offers two ways out: `tryAgain`,
 * which the caller supplies, and the home page of the current brand. It keeps no state, so the
 * caller decides when to show it and when to take it away.
 */
import { View, type ViewStyle } from 'react-native'
import { Svg } from '../../design_kit'
import { openHomePage } from '../navigation/openers'
import { Text } from '../theme/Text'
import { useBasketTheme } from '../theme/BasketThemeProvider'
import { BrandButton } from './BrandButton'

/** Shown if the basket could not be loaded. */
export function ConnectionFailurePage({ tryAgain }: { tryAgain: () => void }) {
  const { brand, brandColor } = useBasketTheme()
  // BrandButton puts `labelStyle` last among its text styles, so the grey of the second label
  // replaces the default white, which could not be read on this white page.
  return (
    <View style={page}>
      <Svg image="icon-error-connection" width={100} height={100} fill={brandColor} />
      <Text
        accessibilityRole="header"
        style={{ marginTop: 24, fontSize: 20, fontWeight: 'bold', color: 'black' }}
      >
        {' '}
        Falha na conexão!
      </Text>
      <Text style={{ marginTop: 10, marginBottom: 32, textAlign: 'center', color: '#757575' }}>
        Não foi possível carregar as informações. Verifique sua conexão com a internet e tente novamente
      </Text>
      <View style={{ alignSelf: 'stretch' }}>
        <BrandButton label="tentar novamente" onPress={tryAgain} />
        <BrandButton
          label="página inicial"
          onPress={() => openHomePage(brand)}
          style={{ backgroundColor: 'transparent' }}
          labelStyle={{ color: '#666' }}
        />
      </View>
    </View>
  )
}

/**
 * Centring shrinks children to their content, which is why the box around the buttons sets
 * `alignSelf: 'stretch'`.
 */
const page: ViewStyle = {
  flex: 1,
  alignItems: 'center',
  justifyContent: 'center',
  padding: 40,
  backgroundColor: 'white',
}
