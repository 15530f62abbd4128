import { useLoad } from '../core/loading'
import { currentCustomer, useNextCustomer } from '../core/session'
import { InboxScreen } from './InboxScreen'
import { LoadingInbox } from './LoadingInbox'
import { VisitorsInbox } from './VisitorsInbox'

/** The customer's messages. On a logout or a change of customer they disappear at once. */
export function Inbox() {
  const { state } = useLoad('first', async () => (await currentCustomer()).customerId)
  const first = state.status === 'ready' ? state.data : undefined
  const customerId = useNextCustomer() ?? first
  if (customerId === '') return <VisitorsInbox />
  if (customerId === undefined && state.status === 'loading') return <LoadingInbox />
  return <InboxScreen key={customerId} />
}
