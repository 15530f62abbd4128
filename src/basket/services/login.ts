import { tellRefusedStep } from '../../brand_views'
import { orElse } from '../../core/failures'
import { mirrorSession } from '../../core/session'
import { gate } from '../../core/timing'
import { getUserCredentials, requestLogin } from '../shell/credentials'
import { basketStore, type BasketState } from '../store/basketStore'
import { createSetCustomerDataAction, isLogged, type Customer } from '../store/customer'

/** Whoever is logged in is the basket's customer. With a renewed token all else stays that is known of them. */
export const followSession = () =>
  mirrorSession(({ customerId, token }) => {
    const { id, prime, constraints } = basketStore.getState().customer
    const isKnown = customerId === id
    basketStore.dispatch(
      createSetCustomerDataAction(customerId, token, String(isKnown && prime), isKnown ? constraints : []),
    )
  })

export const isAuthenticated = (customer: Customer) => isLogged({ customer })

/** Lets a visitor log in on the way to the checkout. True for whoever is logged in afterwards. */
export async function login({ customer }: Pick<BasketState, 'customer'> = basketStore.getState()) {
  if (isAuthenticated(customer)) return true
  const answer = await requestLogin()
  const { customerId, token } = await getUserCredentials()
  basketStore.dispatch(createSetCustomerDataAction(customerId, token))
  return answer?.logged === true
}

const mayLogIn = gate()

/**
 * Does something that only a customer can, after a login where nobody was. Nothing waits for that: the shell may never
 * tell that a visitor has left it, and the next press opens it again.
 */
export function asCustomer(run: () => Promise<unknown>) {
  if (isLogged(basketStore.getState())) return run()
  if (mayLogIn()) void orElse('requestLogin', tellRefusedStep, async () => (await login()) && run())
  return undefined
}
