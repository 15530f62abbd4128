/*
 * Mounts the grocery: failure handling, store, partner login, then the screens and the dialog
 * host. TukOvraRoot holds the screens back until the store has an API token or the login has given
 * data, and it puts the login's result into the store. A screen that fails to draw gives way to a
 * placeholder, whose retry empties the store and mounts everything under the Provider anew.
 */
import { useState } from 'react'
import { Provider } from 'react-redux'
import { Placeholder } from '../../brand_views'
import { BlockBoundary, type BlockFallback } from '../../core/failures'
import { BrokenScreen, NavigationRoot, Stack } from '../../core/navigation'
import type { SessionNews } from '../../core/session'
import { leaveForm } from '../address/leaveForm'
import { partnerClients } from '../api/clients'
import { DialogHost } from '../dialogs/DialogHost'
import { groceryNavigation } from '../navigation'
import { addressOf } from '../session/addressOf'
import { usePartnerLogin } from '../session/usePartnerLogin'
import { appActions } from '../store/appSlice'
import { useGrocery, useGroceryDispatch } from '../store/GroceryState'
import { beginAnew, groceryStore } from '../store/groceryStore'
import { dialogs } from './dialogs'
import { GroceryLoadingView } from './GroceryLoadingView'
import { LoginFailedDialog } from './LoginFailedDialog'
import { routes } from './routes'

/** The partner's markets, in an app within the app. If a screen breaks, it starts over with an empty store. */
export function TukOvra(opened: SessionNews) {
  // groceryStore is passed, not called, so it runs only for the first render and the store stays
  // the same through retries.
  const [store] = useState(groceryStore)
  const [attempt, setAttempt] = useState(0)
  const drawFailure: BlockFallback = (drawAgain) => {
    // The store must be emptied before drawing again, or the value that broke a screen could break
    // it once more. The new key, 0 to 1 on the first retry, remounts the login and the screens.
    function retry() {
      store.dispatch(beginAnew())
      setAttempt(attempt + 1)
      drawAgain()
    }
    return <Placeholder onRetry={retry} />
  }
  return (
    <BlockBoundary name="FennuMarket" fallback={drawFailure}>
      <BrokenScreen value={drawFailure}>
        <Provider key={attempt} store={store}>
          <TukOvraRoot opened={opened} />
        </Provider>
      </BrokenScreen>
    </BlockBoundary>
  )
}

function TukOvraRoot({ opened: { customerId, token } }: { opened: SessionNews }) {
  const dispatch = useGroceryDispatch()
  const apiToken = useGrocery(({ app }) => app.apiToken)
  const { state, reload } = usePartnerLogin(
    { opened: { customerId, token }, client: (signal) => partnerClients('', signal).api },
    (login) => {
      dispatch(appActions.setToken(login.apiToken))
      // A login without a place leaves the address in the store as it is.
      if (login.place) dispatch(appActions.setAddress(addressOf(login.place)))
    },
  )
  // Customers who come back needn't wait for a new login, and those who log out at the partner go on as visitors.
  const isOpen = apiToken || (state.status === 'ready' && state.data)
  if (!isOpen)
    return (
      <>
        <GroceryLoadingView />
        {state.status === 'failed' && <LoginFailedDialog onRetry={reload} />}
      </>
    )
  return <GroceryScreens />
}

function GroceryScreens() {
  const dispatch = useGroceryDispatch()
  // routes runs once, so Stack gets the same table on each render.
  const [shown] = useState(routes)
  return (
    <>
      <NavigationRoot navigation={groceryNavigation}>
        <Stack routes={shown} first="HOME" />
      </NavigationRoot>
      <DialogHost dialogs={dialogs} onBack={(name) => name === 'ADDRESS' && dispatch(leaveForm())} />
    </>
  )
}
