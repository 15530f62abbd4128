import { useRef, useState } from 'react'
import { usePageDispatch } from '../store/usePageState'
import { fetchCustomerSession } from './fetchCustomerSession'

/** Does what only a customer can, after the login. From the press to the end it is busy, and passes other presses over. */
export function useAsCustomer(source: string) {
  const dispatch = usePageDispatch()
  const [isBusy, setBusy] = useState(false)
  // Two presses may come before the next drawing.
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
