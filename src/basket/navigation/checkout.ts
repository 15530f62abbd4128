import { getIntegrationManager } from '../shell/integrationManager'
import { basketStore } from '../store/basketStore'
import { buildWebviewCookies } from './webviewCookies'

/** Hands over to the shell's checkout with these cookies. */
export const proceedToCheckoutFromBFF = async (webviewCookies?: Record<string, unknown>) =>
  getIntegrationManager().getCartManager().proceedToCheckout({ webviewCookies })

/** Hands the classic basket over to the shell's checkout. */
export const proceedToLegacyCheckout = () =>
  proceedToCheckoutFromBFF(buildWebviewCookies(basketStore.getState()))
