import { AppContext, callShell, type LoginOrigin } from '../shell'

/** Who is logged in, as the shell knows it now: empty texts when nobody is. */
export async function currentCustomer() {
  const { customerId, token } = (await AppContext.getCredentials()) ?? {}
  return { customerId: customerId ?? '', token: token ?? '' }
}

export async function userIsLogged() {
  const { customerId, token } = await currentCustomer()
  return Boolean(customerId && token)
}

/**
 * Lets the customer log in, and goes on once that is over: `if (await logIn('CHECKOUT')) pay()`.
 * False when nobody logged in; a shell that fails rejects.
 */
export async function logIn(origin: LoginOrigin) {
  const answer = await callShell('Navigation', 'requestLogin', origin)
  return answer?.logged === true
}
