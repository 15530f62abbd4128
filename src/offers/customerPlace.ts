import { customerCookies, currentCustomer } from '../core/session'
import { callShell } from '../core/shell'

/**
 * Where the customer buys, as the device keeps it: the postal code in use, and the way of delivery that was chosen last.
 * Both are cleared when the customer changes.
 */
export const placeCookies = customerCookies('persistentCep.customerId', {
  persistentCep: '',
  persistentFreight: '',
})

/** The values by which screens mark the place of a visitor. */
const visitors: readonly unknown[] = [undefined, null, '', 'NOT_LOGGED']

/** The place that the shell keeps for all screens; undefined when another customer left it there. */
export async function placeOfShell() {
  const [place, { customerId }] = await Promise.all([
    callShell('ShellEventManager', 'getStoreUserLocation'),
    currentCustomer(),
  ])
  return visitors.includes(place?.customerId) || place?.customerId === customerId ? place : null
}
