import type { StackRoute } from '../../core/navigation'
import { AppLoadingScreen } from '../classic/AppLoadingScreen'
import { BasketScreen } from '../classic/BasketScreen'
import { navigationOptions } from '../navigation/headers'
import type { RouteName } from '../navigation/routes'
import { getLocale } from '../texts/getLocale'

/** The basket's screens. The basket itself is either the server-driven or the classic one. */
export function routes(_isServerDriven: boolean): Partial<Record<RouteName, StackRoute>> {
  const basket = { ...navigationOptions.DEFAULT, title: getLocale().basket }
  return {
    BASKET: { screen: BasketScreen, options: basket },
    APP_LOADING: { screen: AppLoadingScreen, options: basket },
  }
}
