import { mirrorSession } from '../../core/session'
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
