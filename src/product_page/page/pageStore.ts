import {
  combineReducers,
  configureStore,
  Tuple,
  type Middleware,
  type Store,
  type UnknownAction,
} from '@reduxjs/toolkit'
import { analyticsMiddleware } from '../analytics/analyticsMiddleware'
import { trackingListeners } from '../analytics/trackingListeners'
import { forgetWhoLeaves } from '../customer/forgetWhoLeaves'
import type { Stack } from '../store/navigation'
import { followProducts } from '../store/choice/shownProducts'
import { cookieMiddleware } from '../store/session/cookieMiddleware'
import { pageSlices, sharedSlices } from '../store/slices'
import type { PageDispatch, PageStore, PageThunk, SharedState } from '../store/productState'

export const createProductStore = (): Store<SharedState> =>
  configureStore({ reducer: combineReducers(sharedSlices), middleware: () => new Tuple() })

let store: Store<SharedState> | undefined

/** The store that all pages of the process share. */
export function productStore() {
  if (store) return store
  trackingListeners()
  forgetWhoLeaves()
  return (store = createProductStore())
}

/** Creates the store of one page: the page's own state, merged over the state that all pages share. */
export function openPageStore(nav: Stack, shared = productStore()): PageStore {
  const reduceOwn = combineReducers(pageSlices)
  let own = reduceOwn({ nav }, { type: 'PAGE_OPENED' })
  const shownProducts = followProducts()
  const merged = (common: SharedState) => {
    const state = { ...common, ...own }
    return { common, own, state: { ...state, ...shownProducts(state) } }
  }
  let seen = merged(shared.getState())

  const getState = () => {
    const common = shared.getState()
    if (common !== seen.common || own !== seen.own) seen = merged(common)
    return seen.state
  }
  const reduce = (action: unknown) => {
    own = reduceOwn(own, action as UnknownAction)
    return shared.dispatch(action as UnknownAction)
  }
  const dispatch = ((action: UnknownAction) => run(action)) as PageDispatch
  const run = [cookieMiddleware, runThunks, analyticsMiddleware]
    .map((middleware) => middleware({ getState, dispatch }))
    .reduceRight<(action: unknown) => unknown>((next, handle) => handle(next), reduce)
  return { ...shared, getState, dispatch } as PageStore
}

const runThunks: Middleware = (page) => (next) => (action) =>
  typeof action === 'function'
    ? (action as PageThunk<unknown>)(page.dispatch, () => page.getState())
    : next(action)
