import { useRef, useState } from 'react'
import { customerNow, loginGate } from '../../core/session'
import { usePageDispatch } from '../store/usePageState'
import { fetchCustomerSession } from './fetchCustomerSession'

/** Runs an action that needs a login, and asks for the login first. Further taps are ignored until it has finished. */
export function useAsCustomer(source: string) {
  const dispatch = usePageDispatch()
  const [isBusy, setBusy] = useState(false)
  const [logInOnce] = useState(loginGate)
  // State would be too late for a second tap before the next render.
  const isActing = useRef(false)
  async function act(send: (isLoggedIn: boolean) => Promise<unknown>) {
    if (isActing.current) return
    // A visitor's button isn't busy during the login, which the shell may never answer.
    if (customerNow()) setBusy(true)
    const isLoggedIn = await logInOnce(() => dispatch(fetchCustomerSession(source)))
    if (isLoggedIn === undefined) return
    isActing.current = true
    setBusy(true)
    try {
      await send(isLoggedIn)
    } finally {
      isActing.current = false
      setBusy(false)
    }
  }
  return { isBusy, act }
}
