import { useRef, useState } from 'react'
import { usePageDispatch } from '../store/usePageState'
import { fetchCustomerSession } from './fetchCustomerSession'

/** Runs an action that needs a login, and asks for the login first. Further taps are ignored until it has finished. */
export function useAsCustomer(source: string) {
  const dispatch = usePageDispatch()
  const [isBusy, setBusy] = useState(false)
  // State would be too late for a second tap before the next render.
  const isActing = useRef(false)
  async function act(send: (isLoggedIn: boolean) => Promise<unknown>) {
    if (isActing.current) return
    isActing.current = true
    setBusy(true)
    try {
      await send(await dispatch(fetchCustomerSession(source)))
    } finally {
      isActing.current = false
      setBusy(false)
    }
  }
  return { isBusy, act }
}
