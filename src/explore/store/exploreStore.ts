import { combineReducers, configureStore, type ThunkAction, type UnknownAction } from '@reduxjs/toolkit'
import { useDispatch, useSelector } from 'react-redux'
import { createRunner, type Runner } from '../../core/loading'
import { mirrorSession } from '../../core/session'
import { claimChoice } from '../profiles/savedProfiles'
import { customerReducer } from './customerSlice'
import { detailReducer, type Location } from './detailSlice'
import { recommendationsReducer } from './recommendationsSlice'
import { sessionActions, sessionReducer } from './sessionSlice'

const reduceAll = combineReducers({
  session: sessionReducer,
  customer: customerReducer,
  recommendations: recommendationsReducer,
  detail: detailReducer,
})
export type ExploreState = ReturnType<typeof reduceAll>

/** Whether the state may stay after a change of customer: only for the same one, or for a visitor who logs in. */
export const isSameOwner = (before: Owner, { customerId }: Owner) =>
  !before.customerId || before.customerId === customerId
type Owner = { customerId: string }

/** Empties the state for another customer or another `sitePage`. */
export function exploreReducer(state: ExploreState | undefined, action: UnknownAction): ExploreState {
  const next = reduceAll(state, action)
  if (!state || next.session === state.session) return next
  const isSame = isSameOwner(state.session, next.session) && next.session.sitePage === state.session.sitePage
  return isSame ? next : { ...reduceAll(undefined, action), session: next.session }
}

/** What all thunks get beside the state. */
type Tools = {
  /** Loads the feed's products, one page at a time. */
  loads: Runner<UnknownAction>
  /** Loads each tab's product. Another product also cancels the delivery quote of the former one. */
  detailLoads: (location: Location) => Runner<UnknownAction, 'product' | 'freight'>
}

/** Creates a store, which lives as long as the process. */
export function createExploreStore() {
  const write = (action: UnknownAction) => void store.dispatch(action)
  const loads = createRunner(write)
  const details = new Map<Location, ReturnType<Tools['detailLoads']>>()
  function detailLoads(location: Location) {
    const known = details.get(location) ?? createRunner(write, 'product', 'freight')
    details.set(location, known)
    return known
  }
  const tools: Tools = { loads, detailLoads }
  const store = configureStore({
    reducer: exploreReducer,
    devTools: false,
    middleware: (standard) =>
      standard({ thunk: { extraArgument: tools }, serializableCheck: false, immutableCheck: false }),
  })
  // When somebody logs in, or the feed opens for another `sitePage`.
  let { session } = store.getState()
  store.subscribe(() => {
    const before = session
    session = store.getState().session
    if (session !== before) void claimChoice(session)
  })
  mirrorSession(({ customerId, token }, before) => {
    // Cancels the former customer's requests.
    if (before && !isSameOwner(before, { customerId }))
      for (const { begin } of [loads, ...details.values()]) begin()
    store.dispatch(sessionActions.sessionChanged({ customerId, token }))
  })
  return store
}
export type ExploreStore = ReturnType<typeof createExploreStore>
export type ExploreDispatch = ExploreStore['dispatch']
export type ExploreThunk<Result = void> = ThunkAction<Result, ExploreState, Tools, UnknownAction>

export const useExploreDispatch = useDispatch.withTypes<ExploreDispatch>()
export const useExplore = useSelector.withTypes<ExploreState>()
