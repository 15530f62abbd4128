import { useEffect, useEffectEvent, useState } from 'react'
import { appEvents } from '../events'
import { currentCustomer } from './customer'
import { mirrorSession } from './session'

/** From start-up on, knows whose session it is: crash reports carry the customer, and each change is told. */
export const followCustomer = () => currentCustomer().then(undefined, () => undefined)

/** Tells when another customer, or nobody, takes over: whatever a store holds of the one before must go then. */
export const onCustomerChange = (listener: (customerId: string) => void) =>
  appEvents.addListener('customerChanged', listener)

/** The same for as long as a component is shown. */
export function useCustomerChange(listener: (customerId: string) => void) {
  const tell = useEffectEvent(listener)
  useEffect(() => {
    const following = onCustomerChange((customerId) => tell(customerId))
    return () => following.remove()
  }, [])
}

/** Tells of each new token too, for as long as a component is shown. */
export function useSessionChange(listener: () => void) {
  const tell = useEffectEvent(listener)
  useEffect(() => mirrorSession((_session, before) => before && tell()).remove, [])
}

/** Who has taken over since the component appeared: a key for what is loaded anew for each customer. */
export function useNextCustomer() {
  const [customerId, setCustomerId] = useState<string>()
  useCustomerChange(setCustomerId)
  return customerId
}

/**
 * A key for what a page draws: it changes when a customer leaves, so that nothing typed or chosen below stays for the next.
 * A visitor who logs in goes on as he is.
 */
export function useCustomerKey() {
  const [departures, setDepartures] = useState(0)
  useEffect(
    () =>
      mirrorSession(({ customerId }, before) => {
        if (before?.customerId && before.customerId !== customerId) setDepartures((count) => count + 1)
      }).remove,
    [],
  )
  return departures
}
