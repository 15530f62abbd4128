import { createNavigation } from '../core/navigation'

/** The screens that stand; `routeOf` also knows where links to later ones lead. */
export const openRoutes = [
  ...['Order', 'Voucher', 'OrderDetail', 'OrderTracking'],
  ...['OrderCanceled', 'OrderExchange', 'ExchangeNotification'],
] as const
export type OpenRoute = (typeof openRoutes)[number]

export const isOpenRoute = (name: string | undefined): name is OpenRoute =>
  openRoutes.some((route) => route === name)

/** The moves between the account's screens. */
export const accountNavigation = createNavigation<OpenRoute>()
