import { gate } from '../../core/timing'
import { getIntegrationManager } from '../shell/integrationManager'
import { basketStore } from '../store/basketStore'
import { buildWebviewCookies } from './webviewCookies'

const mayCheckOut = gate(1000, { waitsForQuiet: true })

/** Hands over to the shell's checkout with these cookies, once for presses that follow each other within a second. */
export async function proceedToCheckoutFromBFF(webviewCookies?: Record<string, unknown>) {
  if (mayCheckOut()) getIntegrationManager().getCartManager().proceedToCheckout({ webviewCookies })
}

/** Hands the classic basket over to the shell's checkout. */
export const proceedToLegacyCheckout = () =>
  proceedToCheckoutFromBFF(buildWebviewCookies(basketStore.getState()))
