import { useState } from 'react'
import { useLoad } from '../core/loading'
import { NavigationRoot, Stack } from '../core/navigation'
import { useCustomerChange } from '../core/session'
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
export function AccountScreens({ first, screenProps }: Start) {
  const [visit, setVisit] = useState({ number: 0, login: screenProps.login, first })
  const [shown] = useState(routes)
  useCustomerChange((customerId) =>
    setVisit(({ number, login, first: asked }) => ({
      number: number + 1,
      login: customerId ? undefined : 'after logout',
      first: login ? asked : 'Order',
    })),
  )
  return (
    <AccountContext value={{ ...screenProps, login: visit.login }}>
      <NavigationRoot key={visit.number} navigation={accountNavigation}>
        <Stack routes={shown} first={visit.first} />
      </NavigationRoot>
    </AccountContext>
  )
}
