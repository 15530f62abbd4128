import { useEffect, useState } from 'react'
import { useLoad } from '../core/loading'
import { NavigationRoot, Stack } from '../core/navigation'
import { mirrorSession } from '../core/session'
import { accountNavigation } from './navigation'
import { openAccount, type Start } from './openAccount'
import { routes } from './routes'
import { AccountContext, type AccountProperties } from './session/AccountContext'
import { AccountSpinner } from './views/AccountSpinner'

/** The customer's orders, and all that they need after the purchase. */
export function MyAccount(properties: AccountProperties) {
  const { state } = useLoad('start', () => openAccount(properties))
  return state.status === 'ready' ? <AccountScreens {...state.data} /> : <AccountSpinner />
}

/**
 * Restarts when the customer changes: with the login after a logout, then with the list. A visitor who logs in gets the
 * screen that was asked for.
 */
export function AccountScreens({ first, screenProps, customerId }: Start) {
  const [visit, setVisit] = useState<Visit>({ number: 0, first, customerId })
  const [shown] = useState(routes)
  // Also tells who is here now, since somebody may have logged in or out while the account was opening.
  useEffect(
    () => mirrorSession((session) => setVisit((before) => visitOf(session.customerId, before))).remove,
    [],
  )
  const login = visit.number ? 'after logout' : 'at opening'
  return (
    <AccountContext value={{ ...screenProps, login: visit.customerId === '' ? login : undefined }}>
      <NavigationRoot key={visit.number} navigation={accountNavigation}>
        <Stack routes={shown} first={visit.first} />
      </NavigationRoot>
    </AccountContext>
  )
}
type Visit = Pick<Start, 'first' | 'customerId'> & { number: number }

function visitOf(customerId: string, before: Visit): Visit {
  const { number, first, customerId: last } = before
  if (last === undefined || last === customerId) return before
  return { number: number + 1, customerId, first: last ? 'Order' : first }
}
