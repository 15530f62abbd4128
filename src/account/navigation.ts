import { createNavigation } from '../core/navigation'
import { NativeBridge } from '../core/shell'

/** The screens that stand; `routeOf` also knows where links to later ones lead. */
export const openRoutes = [
  ...['Order', 'Voucher', 'OrderDetail', 'OrderTracking', 'ChatOff', 'ChatOffPhotoView'],
  ...['OrderCanceled', 'OrderExchange', 'ExchangeNotification'],
] as const
export type OpenRoute = (typeof openRoutes)[number]

export const isOpenRoute = (name: string | undefined): name is OpenRoute =>
  openRoutes.some((route) => route === name)

/** The moves between the account's screens. */
export const accountNavigation = createNavigation<OpenRoute>()

/** Goes back to the screen below, or out of the account where there is none. */
export function leaveScreen() {
  if (!accountNavigation.back()) NativeBridge.Navigation.closeShellContainer()
}
