import type { StackRoute } from '../../core/navigation'
import { AddressFormScreen } from '../address/AddressFormScreen'
import type { GroceryRoute } from '../navigation'
import { WebViewScreen } from '../partner_page/WebViewScreen'
import { groceryTheme } from '../ui/groceryTheme'
import { GroceryHomeScreen } from './GroceryHomeScreen'

/** The grocery's screens, by the names that moves know them by. */
export const routes = (): Partial<Record<GroceryRoute, StackRoute>> => ({
  HOME: { screen: GroceryHomeScreen, edges: { top: groceryTheme.colors.primary, bottom: 'white' } },
  ADDRESS_FORM: { screen: AddressFormScreen },
  WEBVIEW: { screen: WebViewScreen },
})
