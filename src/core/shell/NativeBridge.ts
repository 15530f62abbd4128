import { AppContext } from './AppContext'
import { shellService } from './callShell'
import { EventManager } from './EventManager'

/** Everything that screens ask of the native shell. */
export const NativeBridge = {
  AppContext,
  EventManager,
  Analytics: shellService('Analytics'),
  AppConfig: shellService('AppConfig'),
  CartManager: shellService('CartManager'),
  Log: shellService('Log'),
  Navigation: shellService('Navigation'),
}
