import { createNavigation } from '../../core/navigation'
import { ROUTES, type RouteName } from './routes'

export const basketNavigation = createNavigation<RouteName>()

/** Goes back to the screen if it is open, else opens it. The empty basket replaces all open screens. */
export const navigateTo = (route: RouteName, params?: object) =>
  route === ROUTES.EMPTY_BASKET ? navigateAndResetStack(route) : basketNavigation.navigate(route, params)

/** Replaces all open screens with this one. */
export const navigateAndResetStack = (route: RouteName) => basketNavigation.reset(route)

/** Replaces the top screen with this one, unless it already shows. */
export function navigateReplacingStack(route: RouteName) {
  if (getCurrentRoute() !== route) basketNavigation.replace(route)
}

export const navigateBack = () => void basketNavigation.back()

/** The screen on top, dialogs included; null until the first one shows. */
export const getCurrentRoute = () => (basketNavigation.current()?.name ?? null) as RouteName | null
