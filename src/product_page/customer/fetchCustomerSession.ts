import { currentCustomer, logIn } from '../../core/session'
import { ask, wasAnswered } from '../store/calls/ask'
import type { PageThunk } from '../store/productState'
import { sessionCall } from '../store/session/customer'
import { keepCustomer } from './keepCustomer'

/** Requests a login from the shell, and resolves to whether a customer is logged in. */
export const fetchCustomerSession =
  (source = ''): PageThunk<Promise<boolean>> =>
  (dispatch) =>
    wasAnswered(
      dispatch(
        ask(sessionCall, source, async () => {
          const credentials = await navigateOnLogin()
          if (!credentials.customerId || !credentials.token) throw new Error('login failed')
          await dispatch(keepCustomer())
          return credentials
        }),
      ),
    )

/** Requests a login, and resolves to the credentials; they are empty when the customer didn't log in. */
export async function navigateOnLogin() {
  await logIn('PRODUCT_PAGE')
  return currentCustomer()
}
