import { useState } from 'react'
import { logFailure } from '../../core/failures'
import { useLoad } from '../../core/loading'
import { openSession, useNextCustomer, type SessionNews } from '../../core/session'
import { NativeBridge, useIsUncovered } from '../../core/shell'
import { logInAtPartner } from './logInAtPartner'

type Login = Omit<Parameters<typeof logInAtPartner>[0], 'signal' | 'client'> & {
  /** Whom the shell opened the screen for. */
  opened: SessionNews
  client: (signal: AbortSignal) => Parameters<typeof logInAtPartner>[0]['client']
}
type PartnerLogin = NonNullable<Awaited<ReturnType<typeof logInAtPartner>>>

/**
 * Logs the customer in at the partner as the screen opens, and anew for each other customer; the latest
 * login wins. A customer who refuses to log in leaves the screen.
 */
export function usePartnerLogin(
  { opened, asksAlways, client }: Login,
  onLogin?: (login: PartnerLogin) => void,
) {
  const next = useNextCustomer()
  const isInFront = useIsUncovered()
  const [shownTo, setShownTo] = useState(next)
  if (isInFront && shownTo !== next) setShownTo(next)
  // Who logged out on another screen is asked again when this one is back in front.
  const waits = next === '' && shownTo !== next
  return useLoad(`${opened.customerId} ${opened.token} ${next} ${waits}`, async (signal) => {
    if (waits) return undefined
    openSession(opened)
    const login = await logInAtPartner({
      asksAlways: asksAlways && next === undefined,
      client: client(signal),
      signal,
    }).catch((failure: unknown) => {
      if (!signal.aborted) logFailure('loginWithOvra error: ', failure)
      throw failure
    })
    if (login) onLogin?.(login)
    else if (!signal.aborted) NativeBridge.Navigation.closeShellContainer()
    return login
  })
}
