import { currentCustomer, logIn } from '../../core/session'
import { ask, wasAnswered } from '../store/calls/ask'
import type { PageThunk } from '../store/productState'
import { sessionCall } from '../store/session/customer'
import { keepCustomer } from './keepCustomer'

/** Lets the customer log in where nobody is: `if (await dispatch(fetchCustomerSession('review'))) …`. */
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

/** Lets the customer log in, and gives the credentials; they are empty when the customer didn't. */
export async function navigateOnLogin() {
  await logIn('PRODUCT_PAGE')
  return currentCustomer()
}
