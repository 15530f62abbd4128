import { getLoginStore } from './LoginStore'
import type { Login } from './login'

/** Who is logged in, as soon as that is known. */
export function knownLogin() {
  const { state } = getLoginStore()
  return new Promise<Login>((resolve) => {
    if (!state.getState().waiting) return resolve(state.getState())
    const stop = state.subscribe((login) => {
      if (login.waiting) return
      stop()
      resolve(login)
    })
  })
}
