import { useEffect, useEffectEvent, useState } from 'react'
import { appEvents } from '../events'
import { currentCustomer } from './customer'
import { mirrorSession } from './session'

/** Follows the session from start-up on, so that crash reports name the customer and each change is reported. */
export const followCustomer = () => currentCustomer().then(undefined, () => undefined)

/**
 * Calls the listener after a login, a logout or a change of customer. Stores must drop the previous customer's data.
 */
export const onCustomerChange = (listener: (customerId: string) => void) =>
  appEvents.addListener('customerChanged', listener)

/** The same while the component is mounted. */
export function useCustomerChange(listener: (customerId: string) => void) {
  const tell = useEffectEvent(listener)
  useEffect(() => {
    const following = onCustomerChange((customerId) => tell(customerId))
    return () => following.remove()
  }, [])
}

/** Calls the listener on each change of the session, renewed tokens included, while the component is mounted. */
export function useSessionChange(listener: () => void) {
  const tell = useEffectEvent(listener)
  useEffect(() => mirrorSession((_session, before) => before && tell()).remove, [])
}

/** The customer since the last login or logout, if one happened since mounting: a key for data loaded per customer. */
export function useNextCustomer() {
  const [customerId, setCustomerId] = useState<string>()
  useCustomerChange(setCustomerId)
  return customerId
}

/**
 * A key for the content of a page. It changes when a customer leaves, so that the next one finds nothing typed or
 * chosen before. A visitor who logs in keeps the page as it is.
 */
export function useCustomerKey() {
  const [changeCount, setChangeCount] = useState(0)
  useEffect(
    () =>
      mirrorSession(({ customerId }, before) => {
        if (before?.customerId && before.customerId !== customerId) setChangeCount((count) => count + 1)
      }).remove,
    [],
  )
  return changeCount
}
