import { AppContext } from '../../core/shell'

export async function userIsLogged() {
  const { customerId, token } = (await AppContext.getCredentials()) ?? {}
  return Boolean(customerId && token)
}
