import { useRef, useState } from 'react'
import { customerNow, loginGate, useCustomerChange } from '../../core/session'
import { usePageDispatch } from '../store/usePageState'
import { dispatchFor, type CustomerDispatch } from './dispatchFor'
import { fetchCustomerSession } from './fetchCustomerSession'

type Action = (press: { dispatch: CustomerDispatch; isLoggedIn: boolean }) => unknown

/**
 * Runs an action that needs a login, and asks for the login first. Further taps are ignored until it has finished. What
 * the action dispatches reaches the back ends and the page only while the customer who pressed is here.
 */
export function useAsCustomer(source: string) {
  const dispatch = usePageDispatch()
  const [isBusy, setBusy] = useState(false)
  const [logInOnce] = useState(loginGate)
  // State would be too late for a second tap before the next render.
  const isActing = useRef(false)
  // The latest press counts, whichever press's login is answered: the form may have been corrected in between.
  const latest = useRef<{ action: Action; customerId: string }>(undefined)
  // A visitor's press belongs to whoever logs in first.
  useCustomerChange((customerId) => {
    if (latest.current) latest.current.customerId ||= customerId
  })

  async function act(action: Action) {
    if (isActing.current) return
    latest.current = { action, customerId: customerNow() }
    // The button isn't busy during the login, which the shell may never answer.
    const isLoggedIn = await logInOnce(() => dispatch(fetchCustomerSession(source)))
    if (isLoggedIn === undefined) return
    const press = latest.current
    press.customerId ||= customerNow()
    const isHere = () => customerNow() === press.customerId
    if (!isHere()) return
    isActing.current = true
    setBusy(true)
    try {
      await press.action({ dispatch: dispatchFor(isHere, dispatch), isLoggedIn })
    } catch (failure) {
      if (isHere()) throw failure
    } finally {
      isActing.current = false
      setBusy(false)
    }
  }
  return { isBusy, act }
}
