import { gate } from '../timing'

/**
 * For a button whose action needs a login. The returned function asks for one at most once a second, because the shell
 * may never report that a visitor closed it. Of the presses that wait for a login only the first to be answered goes
 * on; the others get undefined.
 */
export function loginGate() {
  let mayAsk: (() => boolean) | undefined
  return async (ask: () => Promise<boolean>) => {
    const own = (mayAsk ??= gate())
    if (!own()) return undefined
    const isLoggedIn = await ask()
    if (mayAsk !== own) return undefined
    mayAsk = undefined
    return isLoggedIn
  }
}
