import { logFailure } from '../failures'
import { AppContext } from '../shell'
import { gate } from '../timing'

let mayBind = gate()
let mayClear = gate()
let latest = 0

/** Binds the crash reporter to the customer whom the shell knows; throttled to once a second. */
export async function bugsnagSetUser() {
  if (!globalThis.bugsnag || !mayBind()) return
  mayClear = gate()
  const mine = ++latest
  try {
    const user = await AppContext.getUserInfo()
    if (mine === latest) globalThis.bugsnag.setUser(user?.customerId, user?.name, user?.email)
  } catch (failure) {
    logFailure('bugsnagSetUser error: ', failure)
  }
}

/** Takes the binding back, also one that still waits for the shell. */
export async function bugsnagClearUser() {
  if (!globalThis.bugsnag || !mayClear()) return
  mayBind = gate()
  latest++
  try {
    globalThis.bugsnag.clearUser()
  } catch (failure) {
    logFailure('bugsnagClearUser error: ', failure)
  }
}
