/*
 * Gives its children a grocery store of their own, already filled with a token, a user and an
 * address when they are first drawn. The dialog host sits beside them under the same provider, so
 * both work on one store.
 */
import { useState, type ReactNode } from 'react'
import { Provider } from 'react-redux'
import { partnerToken } from '../../backends/grocery/customer'
import { DialogHost } from '../../src/grocery/dialogs/DialogHost'
import { dialogs } from '../../src/grocery/entry/dialogs'
import { appActions } from '../../src/grocery/store/appSlice'
import type { GroceryDispatch } from '../../src/grocery/store/GroceryState'
import { createGroceryStore } from '../../src/grocery/store/groceryStore'

/** A part of the grocery, for a customer who is logged in at the partner. */
export function InGrocery({ begin, children }: InGroceryProps) {
  // The initialiser runs for the first render only. Later renders keep the store, and a changed
  // `begin` has no effect on it.
  const [store] = useState(() => {
    const own = createGroceryStore()
    own.dispatch(appActions.setToken(partnerToken('7001')))
    own.dispatch(appActions.setUser({ id: 7001 }))
    own.dispatch(appActions.setAddress({ id: 9000, postal_code: '01310-100' }))
    // Runs last, so it can replace the customer's data as well as add to it.
    begin?.(own.dispatch)
    return own
  })
  return (
    <Provider store={store}>
      {children}
      <DialogHost dialogs={dialogs} onBack={() => false} />
    </Provider>
  )
}
type InGroceryProps = {
  /** Dispatches what must have happened before. */
  begin?: (dispatch: GroceryDispatch) => void
  children: ReactNode
}
