import { customerCookies, currentCustomer } from '../core/session'
import { callShell } from '../core/shell'

/**
 * Where the customer buys, as the device keeps it: the postal code in use, and the way of delivery that was chosen last.
 * Whoever follows a customer finds neither.
 */
export const placeCookies = customerCookies('persistentCep.customerId', {
  persistentCep: '',
  persistentFreight: '',
})

/** How screens mark the place of a visitor. */
const visitors: readonly unknown[] = [undefined, null, '', 'NOT_LOGGED']

/** The place that the shell keeps for all screens; none where somebody else left it who was logged in here. */
export async function placeOfShell() {
  const [place, { customerId }] = await Promise.all([
    callShell('ShellEventManager', 'getStoreUserLocation'),
    currentCustomer(),
  ])
  return visitors.includes(place?.customerId) || place?.customerId === customerId ? place : null
}
