import { onShellEvent } from '../../platform/shell'
import { callShell } from './callShell'
import type { Credentials } from './modules'

/** What the shell tells of a screen or view that came to the front. */
export type Appearance = {
  module_name?: string
  screen_id?: string
  configs?: { module_name?: string; screen_id?: string }
}

export const screenOf = ({ screen_id, configs }: Appearance) => screen_id ?? configs?.screen_id

/** Visitors have a wishlist too, under a temporary id that the shell keeps. */
type WishlistSession = Credentials & { temporaryWishlistId?: string }

/** The payloads of the shell's events. */
type ShellEvents = {
  cartDidUpdate: unknown
  userLogin: Credentials
  userLogout: Credentials
  adsDidLoad: { correlator?: string | null }
  viewDidAppear: Appearance
  screenDidAppear: Appearance
  viewDidDestroy: { module_name?: string }
  goBack: unknown
  reloadWishlist: WishlistSession | undefined
  refreshToken: WishlistSession | undefined
  didFinishOrder: unknown
  userChangeLocation: { cep?: string }
  reloadView: unknown
  NavigationEvent: unknown
}

const listen = <Name extends keyof ShellEvents>(event: Name, handler: (payload: ShellEvents[Name]) => void) =>
  onShellEvent(event, handler)

/** Events from the shell and to it. */
export const EventManager = {
  addListener: listen,
  addViewDidAppearListener: (handler: (event: Appearance) => void) => listen('viewDidAppear', handler),
  addScreenDidAppearListener: (screenId: string, handler: (event: Appearance) => void) =>
    listen('screenDidAppear', (event) => {
      if (screenOf(event) === screenId) handler(event)
    }),
  addUserLoginListener: (handler: (credentials: Credentials) => void) => listen('userLogin', handler),
  addUserLogoutListener: (handler: (credentials: Credentials) => void) => listen('userLogout', handler),
  sendEvent: (event: string, payload?: unknown) => callShell('EventManager', 'sendEvent', event, payload),
  temporaryListMigrationSuccess: () => callShell('EventManager', 'temporaryListMigrationSuccess'),
  trackFlowsenseEvent: (name: string, data?: unknown) =>
    callShell('EventManager', 'trackFlowsenseEvent', name, data),
}
