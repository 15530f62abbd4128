import { useEffect, useEffectEvent, useState } from 'react'
import { bugsnagClearUser, bugsnagSetUser } from '../crash'
import { appEvents } from '../events'
import { EventManager } from '../shell'
import { currentCustomer } from './customer'

/** Who is logged in: an empty text for nobody, and none until the shell has told. */
let current: string | undefined

/** From start-up on, knows whose session it is: crash reports carry the customer, and each change is told. */
export async function followCustomer() {
  EventManager.addUserLoginListener((credentials) => changeTo(credentials?.customerId || ''))
  EventManager.addUserLogoutListener(() => changeTo(''))
  const { customerId } = await currentCustomer().catch(() => ({ customerId: undefined }))
  if (current !== undefined) return
  current = customerId
  if (customerId) void bugsnagSetUser()
}

function changeTo(customerId: string) {
  if (customerId === current) return
  current = customerId
  void (customerId ? bugsnagSetUser() : bugsnagClearUser())
  appEvents.emit('customerChanged', customerId)
}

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

/** Who has taken over since the component appeared: a key for what is loaded anew for each customer. */
export function useNextCustomer() {
  const [customerId, setCustomerId] = useState<string>()
  useCustomerChange(setCustomerId)
  return customerId
}
