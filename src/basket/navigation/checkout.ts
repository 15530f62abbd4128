import { gate } from '../../core/timing'
import { getIntegrationManager } from '../shell/integrationManager'
import { basketStore } from '../store/basketStore'
import { buildWebviewCookies } from './webviewCookies'

const mayCheckOut = gate(1000, { waitsForQuiet: true })

/** Opens the shell's checkout with these cookies. Presses that follow each other within a second count once. */
export async function proceedToCheckoutFromBFF(webviewCookies?: Record<string, unknown>) {
  if (mayCheckOut()) getIntegrationManager().getCartManager().proceedToCheckout({ webviewCookies })
}

/** Opens the shell's checkout for the classic basket. */
export const proceedToLegacyCheckout = () =>
  proceedToCheckoutFromBFF(buildWebviewCookies(basketStore.getState()))
