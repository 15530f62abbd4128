import type { NativeStackNavigationOptions } from '@react-navigation/native-stack'
import { Image, Pressable, View, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '../../brand_views'
import { BrandManager } from '../../core/brand'
import { openDeeplink, useOpener } from '../../core/links'
import { logEvent } from '../../core/tracking'
import { osName } from '../../platform/os'
import { eventHub } from '../exploreEvents'
import { ImageButton } from '../ImageButton'
import fechar from '../pictures/fechar.png'
import meu_perfil from '../pictures/meu_perfil.png'
import { useExplore } from '../store/exploreStore'

/** The bar over every screen of a tab; on the first one also buttons for the profiles and, on iOS, to close it. */
export const headerOptions = (title: string): NativeStackNavigationOptions => ({
  headerShown: true,
  title,
  headerTintColor: 'white',
  headerTitleStyle: { fontSize: 18 },
  headerStyle: { backgroundColor: BrandManager.colors.primary },
  headerShadowVisible: false,
  headerRight: () => <CartHeaderButton />,
})

export const withProfiles: NativeStackNavigationOptions = {
  headerRight: () => (
    <View style={{ flexDirection: 'row' }}>
      <ImageButton
        source={meu_perfil}
        label="Meu perfil"
        onPress={() => eventHub.emit('showPreferencesClick', undefined)}
        style={{ marginRight: 12 }}
      />
      <CartHeaderButton />
    </View>
  ),
}

export const withWayOut: NativeStackNavigationOptions =
  osName === 'ios' ? { headerLeft: () => <CloseHeaderButton /> } : {}

function CartHeaderButton() {
  const count = useExplore(({ recommendations }) => recommendations.cartProductsCount)
  const open = useOpener()
  function openCart() {
    void openDeeplink(`${BrandManager.brand}://cart`)
    logEvent('EXPLORE_CART_VIEW', { products_quantity: count })
  }
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel="Carrinho"
      onPress={() => open({ leave: openCart })}
      style={cart}
    >
      <Image
        source={globalThis.assets.carrinho}
        tintColor="white"
        resizeMode="contain"
        style={{ width: 26, height: 26 }}
      />
      {count > 0 && (
        <View style={badge}>
          <Text style={number}>{count}</Text>
        </View>
      )}
    </Pressable>
  )
}

function CloseHeaderButton() {
  const open = useOpener()
  return (
    <ImageButton
      source={fechar}
      label="Fechar"
      onPress={() => open({ deeplink: `${BrandManager.brand}://dismiss` })}
    />
  )
}

const cart: ViewStyle = {
  marginRight: 12,
  width: 37,
  height: 37,
  alignItems: 'center',
  justifyContent: 'center',
}
const badge: ViewStyle = {
  position: 'absolute',
  top: 0,
  right: 0,
  minWidth: 20,
  height: 20,
  borderRadius: 10,
  alignItems: 'center',
  justifyContent: 'center',
  backgroundColor: 'red',
}
const number: TextStyle = { color: 'white', fontSize: 11 }
