import type { TextStyle, ViewStyle } from 'react-native'
import { Text } from '../brand_views'
import { BrandManager } from '../core/brand'
import { trace } from '../core/crash'
import { Touchable } from '../design_kit'

/** Invites a visitor to log in, which keeps the saved products in the account. */
export const LoginBanner = () => (
  <Touchable
    href={`${BrandManager.brand}://login/`}
    onPress={() => trace('Wishlist openLoginScreen')}
    style={bar}
  >
    <Text style={invitation}>Garanta que todos seus favoritos vão sincronizar com sua conta!</Text>
    <Text style={[action, { color: BrandManager.colors.primary }]}>LOGIN</Text>
  </Touchable>
)

const bar: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  height: 56,
  backgroundColor: 'white',
  borderBottomWidth: 1,
  borderBottomColor: '#E0E0E0',
}
const invitation: TextStyle = { width: '80%', paddingHorizontal: 16, fontSize: 14, color: '#333' }
const action: TextStyle = { width: '20%', fontSize: 14, fontWeight: 'bold', textAlign: 'center' }
