import { logFailure } from '../failures'
import { currentCustomer, logIn } from './customer'

/** Whether somebody is logged in, after a login where nobody was. */
export async function hasCustomer() {
  try {
    const { customerId } = await currentCustomer().catch(() => ({ customerId: '' }))
    return Boolean(customerId) || (await joinLogin())
  } catch (failure) {
    logFailure('requestLogin error: ', failure)
    return false
  }
}

let open: { login: Promise<boolean>; since: number } | undefined

/**
 * Whatever asks for a login within a second gets the same one. A later press opens it again, for the shell may never tell
 * that a visitor has left it.
 */
function joinLogin() {
  const since = performance.now()
  if (open && since < open.since + 1000) return open.login
  const opened = { login: logIn('LOGIN_DEEP_LINK'), since }
  const close = () => {
    if (open === opened) open = undefined
  }
  open = opened
  opened.login.then(close, close)
  return opened.login
}
