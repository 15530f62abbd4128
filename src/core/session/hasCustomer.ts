import { logFailure } from '../failures'
import { currentCustomer, logIn } from './customer'

/** Whether somebody is logged in. A visitor is asked to log in first. */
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
 * Requests within one second share a login. A later press opens it again, because the shell may never report that a
 * visitor closed it.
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
