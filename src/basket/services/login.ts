import { tellRefusedStep } from '../../brand_views'
import { orElse } from '../../core/failures'
import { mirrorSession } from '../../core/session'
import { gate } from '../../core/timing'
import { getUserCredentials, requestLogin } from '../shell/credentials'
import { basketStore, type BasketState } from '../store/basketStore'
import { createSetCustomerDataAction, isLogged, type Customer } from '../store/customer'

/** Copies the session's customer to the store. If only the token was renewed, the customer's other data stays. */
export const followSession = () =>
  mirrorSession(({ customerId, token }) => {
    const { id, prime, constraints } = basketStore.getState().customer
    const isKnown = customerId === id
    basketStore.dispatch(
      createSetCustomerDataAction(customerId, token, String(isKnown && prime), isKnown ? constraints : []),
    )
  })

export const isAuthenticated = (customer: Customer) => isLogged({ customer })

/** Asks a visitor to log in. Resolves to whether somebody is logged in afterwards. */
export async function login({ customer }: Pick<BasketState, 'customer'> = basketStore.getState()) {
  if (isAuthenticated(customer)) return true
  const answer = await requestLogin()
  const { customerId, token } = await getUserCredentials()
  basketStore.dispatch(createSetCustomerDataAction(customerId, token))
  return answer?.logged === true
}

const mayLogIn = gate()

/**
 * Runs something that needs a customer, after a login if necessary. It doesn't wait for the login: the shell may never
 * report that a visitor has left it. A later press opens it again.
 */
export function asCustomer(run: () => Promise<unknown>) {
  if (isLogged(basketStore.getState())) return run()
  if (mayLogIn()) void orElse('requestLogin', tellRefusedStep, async () => (await login()) && run())
  return undefined
}
