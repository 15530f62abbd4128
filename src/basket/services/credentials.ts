import { orElse } from '../../core/failures'
import { mirrorSession } from '../../core/session'
import { getIntegrationManager } from '../shell/integrationManager'
import { basketStore, type BasketState } from '../store/basketStore'
import { createSetCustomerDataAction, isLogged, type Customer } from '../store/customer'

const nobody = { customerId: '', token: '' }

/** Who is logged in; empty texts when nobody is. Rejects when the shell fails. */
export async function getUserCredentials() {
  const known = await getIntegrationManager().getAppContext().getCredentials()
  return { customerId: known?.customerId || '', token: known?.token || '' }
}

/** The same, where a shell that fails counts as nobody. */
export const getCredentials = () => orElse('getCredentials', nobody, getUserCredentials)

/** The shell's cart; nothing before it holds a product. */
export const getCartId = async () => getIntegrationManager().getCartManager().getCartId()

export const getCustomerAndCart = async () => ({ ...(await getCredentials()), cartId: await getCartId() })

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

export const requestLogin = async () => getIntegrationManager().getNativeNavigation().requestLogin('CHECKOUT')

/** Lets a visitor log in on the way to the checkout. True for whoever is logged in afterwards. */
export async function login({ customer }: Pick<BasketState, 'customer'> = basketStore.getState()) {
  if (isAuthenticated(customer)) return true
  const answer = await requestLogin()
  const { customerId, token } = await getUserCredentials()
  basketStore.dispatch(createSetCustomerDataAction(customerId, token))
  return answer?.logged === true
}
