/*
 * Keeps the open basket's configuration in one slice, which starts empty and takes in the fields
 * of a fulfilled answer.
 */
import type { BasketConfig } from '../config/BasketConfig'
import { createActionTypeSet, makeActionCreators } from './domainEntry'
import { reducerOf } from './reducerOf'

export const initialState: BasketConfig = {}
export const actions = createActionTypeSet('CONFIG')
export const configActionCreators = makeActionCreators<BasketConfig>(actions)

/** The configuration of the open basket. */
export const reducer = reducerOf(initialState, {
  // The merge is shallow: a nested record such as `api` replaces the earlier one whole.
  [actions.FULFILLED]: (config, given: BasketConfig) => ({ ...config, ...given }),
})
