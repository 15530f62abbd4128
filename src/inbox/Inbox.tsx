import { useEffect, useState } from 'react'
import { EventManager, type Credentials } from '../core/shell'
import { InboxScreen } from './InboxScreen'

/** The messages of whoever is logged in: when that changes, those of the customer before go at once. */
export function Inbox() {
  const [customerId, setCustomerId] = useState<Credentials['customerId']>()
  useEffect(() => {
    const follow = (credentials: Credentials | null) => setCustomerId(credentials?.customerId ?? '')
    const login = EventManager.addUserLoginListener(follow)
    const logout = EventManager.addUserLogoutListener(follow)
    return () => {
      login.remove()
      logout.remove()
    }
  }, [])
  return <InboxScreen key={customerId} />
}
