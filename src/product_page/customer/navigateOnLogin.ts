import { currentCustomer, logIn } from '../../core/session'

/** Lets the customer log in, and gives the credentials; they are empty when the customer didn't. */
export async function navigateOnLogin() {
  await logIn('PRODUCT_PAGE')
  return currentCustomer()
}
