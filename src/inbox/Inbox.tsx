import { useState } from 'react'
import { useCustomerChange } from '../core/session'
import { InboxScreen } from './InboxScreen'

/** The messages of whoever is logged in: when that changes, those of the customer before go at once. */
export function Inbox() {
  const [customerId, setCustomerId] = useState<string>()
  useCustomerChange(setCustomerId)
  return <InboxScreen key={customerId} />
}
