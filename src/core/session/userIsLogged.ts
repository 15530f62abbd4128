import { AppContext } from '../shell'

/** Whether the shell knows a customer, asked anew. */
export async function userIsLogged() {
  const { customerId, token } = (await AppContext.getCredentials()) ?? {}
  return Boolean(customerId && token)
}
