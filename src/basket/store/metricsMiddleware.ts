import type { Middleware, UnknownAction } from '@reduxjs/toolkit'
import type { BasketState } from './basketState'
import { actionTypes } from './freightDomain'
import {
  dispatchFreightCalculateFailed,
  dispatchShowModalMetrics,
  dispatchVorlaFreightVisualization,
  type Quoted,
} from './metrics'
import { SHOW_MODAL } from './modal'

/** Marks that what was measured so far is over. Nothing in the store changes with it. */
export const RESET_METRICS_STATE = 'RESET_METRICS_STATE'

const events: Record<string, (state: BasketState, payload: unknown) => Promise<void>> = {
  [actionTypes.SELECTED_FREIGHT.FAILED]: dispatchFreightCalculateFailed,
  [actionTypes.SELECTED_FREIGHT.FULFILLED]: (state) => dispatchVorlaFreightVisualization(state),
  [actionTypes.CEP_INPUT_FREIGHT_OPTIONS.FULFILLED]: (state, payload) =>
    dispatchVorlaFreightVisualization(state, payload as Quoted),
  [SHOW_MODAL]: dispatchShowModalMetrics,
}

/** Measures what the store's actions tell, by the state after them. */
export const createMetricsMiddleware = (): Middleware => (store) => (next) => (action) => {
  const result = next(action)
  const { type, payload } = action as UnknownAction
  if (Object.hasOwn(events, type)) void events[type]!(store.getState() as BasketState, payload)
  return result
}
