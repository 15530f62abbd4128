import { customerCookies, currentCustomer, customerNow } from '../core/session'
import { callShell, EventManager } from '../core/shell'
import { removeCepMask } from './cep'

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
const isOf = (customerId: string, place?: { customerId?: unknown } | null) =>
  visitors.includes(place?.customerId) || place?.customerId === customerId

/** The place that the shell keeps for all screens; null when another customer left it there. */
export async function placeOfShell() {
  const [place, { customerId }] = await Promise.all([
    callShell('ShellEventManager', 'getStoreUserLocation'),
    currentCustomer(),
  ])
  return isOf(customerId, place) ? place : null
}

/** The postal code that was chosen last, until the shell has it or another place. */
let unsent: { cep: string; customerId: string } | undefined
let listening: { remove: () => void } | undefined

/**
 * Has all screens use a postal code, in digits, which the shell is told later. It is no longer the latest choice when
 * another place is chosen, here or in the shell, or when another customer logs in.
 */
export function holdChoice(cep: string) {
  listening ??= EventManager.addListener('userChangeLocation', (place) => {
    if (removeCepMask(place?.cep) !== unsent?.cep) unsent = undefined
  })
  const choice = { cep, customerId: customerNow() }
  unsent = choice
  return {
    isLatest: () => unsent === choice && isOf(customerNow(), choice),
    end() {
      if (unsent === choice) unsent = undefined
    },
  }
}

/** Where the customer buys: the place of the shell, or a postal code that was chosen since. */
export async function customerPlace() {
  const place = await placeOfShell()
  const isNewer =
    unsent && isOf(customerNow(), unsent) && unsent.cep !== removeCepMask(String(place?.cep ?? ''))
  return isNewer ? { type: 'SEARCH_CEP', ...unsent } : place
}
