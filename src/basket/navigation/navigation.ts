import { createNavigation } from '../../core/navigation'
import { ROUTES, type RouteName } from './routes'

export const basketNavigation = createNavigation<RouteName>()

/** Returns to the screen where it is open below, else opens it. Nothing lies below an empty basket. */
export const navigateTo = (route: RouteName, params?: object) =>
  route === ROUTES.EMPTY_BASKET ? navigateAndResetStack(route) : basketNavigation.navigate(route, params)

/** Leaves the screen as the only one. */
export const navigateAndResetStack = (route: RouteName) => basketNavigation.reset(route)

/** Puts the screen in the place of the one on top, unless it is that one. */
export function navigateReplacingStack(route: RouteName) {
  if (getCurrentRoute() !== route) basketNavigation.replace(route)
}

export const navigateBack = () => void basketNavigation.back()

/** The screen on top, dialogs included; null until the first one shows. */
export const getCurrentRoute = () => (basketNavigation.current()?.name ?? null) as RouteName | null
