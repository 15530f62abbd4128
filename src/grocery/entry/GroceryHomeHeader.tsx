/*
 * Draws the top of the home: a banner with the exit, the logo and help, and below it a white sheet
 * that names the delivery address. The address comes from the store, so the label follows when a
 * login or the customer sets another one. Pressing it dispatches openAddressModal, while help
 * pushes the WEBVIEW route.
 */
import { Image, ImageBackground, View, type ViewStyle } from 'react-native'
import { maskCep, removeCepMask } from '../../offers'
import { StatusBar } from '../../platform/StatusBar'
import { openAddressModal } from '../address/addressRequests'
import { groceryNavigation } from '../navigation'
import header from '../pictures/header.png'
import logo from '../pictures/logo.png'
import { useGrocery, useGroceryDispatch } from '../store/GroceryState'
import { groceryTheme } from '../ui/groceryTheme'
import { SvgIcon } from '../ui/SvgIcon'
import { TrackedTouchable } from '../ui/TrackedTouchable'
import { Typography } from '../ui/Typography'
import { ExitButton } from './ExitButton'

/** The way out, help, and where the markets deliver to. */
export function GroceryHomeHeader() {
  const dispatch = useGroceryDispatch()
  // The street name wins. Without one the postal code stands in, stripped of its mask and masked
  // again, so 01310100 reads as 01310-100. If neither gives a text, the label invites the customer
  // to add an address.
  const place = useGrocery(
    ({ app }) => app.address?.street_name || maskCep(removeCepMask(app.address?.postal_code)),
  )
  return (
    <>
      <StatusBar backgroundColor={groceryTheme.colors.primary} barStyle="light-content" />
      <ImageBackground source={header} resizeMode="cover" style={banner}>
        <View style={side}>
          <View style={circle}>
            <ExitButton />
          </View>
        </View>
        <Image source={logo} resizeMode="contain" accessibilityLabel="Fennu Mercado" style={mark} />
        <View style={[side, { alignItems: 'flex-end' }]}>
          <View style={pill}>
            <TrackedTouchable
              onPress={() => groceryNavigation.push('WEBVIEW', { path: 'ajuda', title: 'Central de Ajuda' })}
              style={help}
            >
              <SvgIcon icon="ICON_HELP" size={18} />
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
          <SvgIcon icon="ICON_ADDRESS" size={16} />
          <Typography
            testID="TEXT_HEADER_ADDRESS"
            color="black"
            fontSize={place ? 'info' : 'subtitle'}
            numberOfLines={1}
            style={{ flexShrink: 1 }}
          >
            {place ? `entregar em ${place}` : 'adicionar endereço'}
          </Typography>
          <SvgIcon icon="ICON_ARROW_DOWN" size={16} />
        </TrackedTouchable>
      </View>
    </>
  )
}

/**
 * The sheet's negative margin covers the last 20 of these 150.
 */
const banner: ViewStyle = {
  flexDirection: 'row',
  justifyContent: 'space-between',
  height: 150,
  paddingTop: 10,
  paddingHorizontal: groceryTheme.spacing.md,
}
/**
 * Both sides have the same width, so space-between keeps the logo in the middle however wide the
 * exit or the help button is.
 */
const side: ViewStyle = { width: 90, alignItems: 'flex-start' }
const mark = { width: 110, height: 42 }
const circle: ViewStyle = { borderRadius: 22, overflow: 'hidden', backgroundColor: 'white' }
/**
 * Keeps the rounding and clipping of the circle. The background has to come after the spread, or
 * the circle's plain white would win.
 */
const pill: ViewStyle = { ...circle, backgroundColor: 'rgba(255, 255, 255, 0.85)' }
/**
 * A height of 44 is twice the radius of 22, which makes the pill's ends half circles.
 */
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
