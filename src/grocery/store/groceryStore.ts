/*
 * Builds the grocery's Redux store and empties it when the customer changes. Beside the state,
 * thunks share a set of tools: one runner for each request name, and the callbacks of open
 * dialogs. Beginning anew cancels the requests, closes the dialogs and then resets the slices, in
 * that order.
 */
import { combineReducers, configureStore, createAction, type UnknownAction } from '@reduxjs/toolkit'
import { createRunner, type Runner } from '../../core/loading'
import { onCustomerChange } from '../../core/session'
import { addressReducer } from '../address/addressSlice'
import { tessikReducer } from '../banners/tessikSlice'
import { closeDialogs } from '../dialogs/ask'
import { dialogsReducer } from '../dialogs/dialogsSlice'
import { storeReducer } from '../markets/storeSlice'
import { primeReducer } from '../plan/primeSlice'
import { appReducer } from './appSlice'
import type { GroceryState, GroceryThunk, GroceryTools } from './GroceryState'

const reduceAll = combineReducers({
  app: appReducer,
  store: storeReducer,
  address: addressReducer,
  prime: primeReducer,
  tessik: tessikReducer,
  dialogs: dialogsReducer,
})

const emptied = createAction('emptied')
/**
 * Running the slices without a state gives their initial ones. The count must survive, as
 * cancelled requests still subtract their 1 when they end: with two under way, a reset to 0 would
 * finish at -2. The dialogs are left to closeDialogs.
 */
function reducer(state: GroceryState | undefined, action: UnknownAction): GroceryState {
  if (!state || !emptied.match(action)) return reduceAll(state, action)
  const fresh = reduceAll(undefined, action)
  return {
    ...fresh,
    app: { ...fresh.app, pendingCount: state.app.pendingCount },
    dialogs: state.dialogs,
  }
}

/** Empties the store and cancels all requests, for another customer or after a screen broke. */
export const beginAnew =
  (): GroceryThunk =>
  (dispatch, _getState, { endLoads }) => {
    // Comes first, so that a late answer can't refill the slices once they are emptied.
    endLoads()
    dispatch(closeDialogs())
    dispatch(emptied())
  }

export function createGroceryStore() {
  const loads = new Map<string, Runner<UnknownAction>>()
  function loadsOf(name: string) {
    // The same name must find the same runner, or a second start wouldn't know of the first.
    // `store` is assigned further down, which is fine because the callback runs only when a
    // request writes.
    const known = loads.get(name) ?? createRunner((action: UnknownAction) => void store.dispatch(action))
    loads.set(name, known)
    return known
  }
  function endLoads() {
    for (const { cancel } of loads.values()) cancel()
    loads.clear()
  }
  const tools: GroceryTools = { loadsOf, endLoads, answers: new Map() }
  const store = configureStore({
    reducer,
    devTools: false,
    middleware: (standard) =>
      standard({ thunk: { extraArgument: tools }, serializableCheck: false, immutableCheck: false }),
  })
  onCustomerChange(() => store.dispatch(beginAnew()))
  return store
}

let store: ReturnType<typeof createGroceryStore> | undefined

/** One store for the process: the grocery opens again as it was left. */
export const groceryStore = () => (store ??= createGroceryStore())
