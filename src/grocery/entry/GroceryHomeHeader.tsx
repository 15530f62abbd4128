import { Image, ImageBackground, StatusBar, View, type ViewStyle } from 'react-native'
import { NativeBridge } from '../../core/shell'
import { Svg } from '../../design_kit'
import { maskCep, removeCepMask } from '../../offers'
import { openAddressModal } from '../address/addressRequests'
import { groceryNavigation } from '../navigation'
import header from '../pictures/header.png'
import logo from '../pictures/logo.png'
import { useGrocery, useGroceryDispatch } from '../store/GroceryState'
import { groceryTheme } from '../ui/groceryTheme'
import { TrackedTouchable } from '../ui/TrackedTouchable'
import { Typography } from '../ui/Typography'

/** The way out, help, and where the markets deliver to. */
export function GroceryHomeHeader() {
  const dispatch = useGroceryDispatch()
  const place = useGrocery(
    ({ app }) => app.address?.street_name || maskCep(removeCepMask(app.address?.postal_code)),
  )
  const { primary, black } = groceryTheme.colors
  return (
    <>
      <StatusBar backgroundColor={primary} barStyle="light-content" />
      <ImageBackground source={header} resizeMode="cover" style={banner}>
        <View style={side}>
          <View style={circle}>
            <TrackedTouchable
              accessibilityLabel="Voltar"
              onPress={() => NativeBridge.Navigation.closeShellContainer()}
              style={arrow}
            >
              <Svg image="icon-arrow-left" width={18} height={18} fill={primary} />
            </TrackedTouchable>
          </View>
        </View>
        <Image source={logo} resizeMode="contain" accessibilityLabel="Fennu Mercado" style={mark} />
        <View style={[side, { alignItems: 'flex-end' }]}>
          <View style={pill}>
            <TrackedTouchable
              onPress={() => groceryNavigation.push('WEBVIEW', { path: 'ajuda', title: 'Central de Ajuda' })}
              style={help}
            >
              <Svg image="icon-doubt" width={18} height={18} fill={primary} />
              <Typography fontWeight="bold" color="primary">
                ajuda
              </Typography>
            </TrackedTouchable>
          </View>
        </View>
      </ImageBackground>
      <View style={sheet}>
        <TrackedTouchable
          testID="BTN_HEADER_ADDRESS"
          onPress={() => void dispatch(openAddressModal())}
          style={address}
        >
          <Svg image="icon-map-reference" width={16} height={16} fill={black} />
          <Typography
            testID="TEXT_HEADER_ADDRESS"
            color="black"
            fontSize={place ? 'info' : 'subtitle'}
            numberOfLines={1}
            style={{ flexShrink: 1 }}
          >
            {place ? `entregar em ${place}` : 'adicionar endereço'}
          </Typography>
          <Svg image="icon-down" width={16} height={16} fill={black} />
        </TrackedTouchable>
      </View>
    </>
  )
}

const banner: ViewStyle = {
  flexDirection: 'row',
  justifyContent: 'space-between',
  height: 150,
  paddingTop: 10,
  paddingHorizontal: groceryTheme.spacing.md,
}
const side: ViewStyle = { width: 90, alignItems: 'flex-start' }
const mark = { width: 110, height: 42 }
const circle: ViewStyle = { borderRadius: 22, overflow: 'hidden', backgroundColor: 'white' }
const arrow: ViewStyle = { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' }
const pill: ViewStyle = { ...circle, backgroundColor: 'rgba(255, 255, 255, 0.85)' }
const help: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  gap: 5,
  minHeight: 44,
  paddingHorizontal: 12,
}
/** Its curve lies over the banner's lower edge. */
const sheet: ViewStyle = {
  marginTop: -20,
  paddingHorizontal: groceryTheme.spacing.sm,
  borderTopLeftRadius: 20,
  borderTopRightRadius: 20,
  backgroundColor: 'white',
}
const address: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'center',
  gap: 6,
  minHeight: 52,
}
