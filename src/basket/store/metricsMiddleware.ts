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

/** Action that marks the start of new measurements. The store's state doesn't change. */
export const RESET_METRICS_STATE = 'RESET_METRICS_STATE'

const events: Record<string, (state: BasketState, payload: unknown) => Promise<void>> = {
  [actionTypes.SELECTED_FREIGHT.FAILED]: dispatchFreightCalculateFailed,
  [actionTypes.SELECTED_FREIGHT.FULFILLED]: (state) => dispatchVorlaFreightVisualization(state),
  [actionTypes.CEP_INPUT_FREIGHT_OPTIONS.FULFILLED]: (state, payload) =>
    dispatchVorlaFreightVisualization(state, payload as Quoted),
  [SHOW_MODAL]: dispatchShowModalMetrics,
}

/** Reports some of the store's actions to analytics, with the state after the action. */
export const createMetricsMiddleware = (): Middleware => (store) => (next) => (action) => {
  const result = next(action)
  const { type, payload } = action as UnknownAction
  if (Object.hasOwn(events, type)) void events[type]!(store.getState() as BasketState, payload)
  return result
}
