import type { BrandKey } from '../../core/brand'
import { currentCustomer } from '../../core/session'
import { NativeBridge } from '../../core/shell'
import { sampleShell } from './sampleShell'

const BasketEnvironment = {
  PRODUCTION: 'production',
  STAGING: 'staging',
  DEVELOPMENT: 'development',
  INTEGRATED: 'integrated',
} as const

type Shell = Omit<typeof NativeBridge, 'Log'>

const gatewayTo = (shell: Shell) => ({
  getCartManager: () => shell.CartManager,
  getAppContext: () => shell.AppContext,
  getAppConfig: () => shell.AppConfig,
  getEventManager: () => shell.EventManager,
  getNativeNavigation: () => shell.Navigation,
  getAnalytics: () => shell.Analytics,
})
export type IntegrationManager = ReturnType<typeof gatewayTo>

/** The credentials come from the app's session, which has the latest token. */
const nativeShell = (): Shell => ({
  ...NativeBridge,
  AppContext: { ...NativeBridge.AppContext, getCredentials: currentCustomer },
})

let manager: IntegrationManager | undefined

/** Selects what the basket talks to from now on: the native shell, or sample data in development mode. */
export function initializeIntegrationManager(mode: string, brand: BrandKey | '') {
  const isSample = mode === BasketEnvironment.DEVELOPMENT
  return (manager = gatewayTo(isSample ? (sampleShell(brand) as unknown as Shell) : nativeShell()))
}

/** The basket's access to the shell. */
export const getIntegrationManager = () => (manager ??= gatewayTo(nativeShell()))
