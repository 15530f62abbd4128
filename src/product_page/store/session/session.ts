import { combineReducers, type UnknownAction } from '@reduxjs/toolkit'
import { randomUuid } from '../../../core/formats'
import type { PageSession } from '../../product/visit'
import { setExperiment } from './experiment'
import { cart } from './cart'
import { cookies } from './cookies'
import { customerParts } from './customer'
import { lastOrder } from './lastOrder'
import { votes } from './votes'

type Experiments = NonNullable<PageSession['experiments']>
/** The visitor's variants, by experiment. */
function experiments(state: Experiments = {}, action: UnknownAction): Experiments {
  if (!setExperiment.match(action)) return state
  const { id, version } = action.payload
  return { ...state, [id]: version }
}

/** Identifies the visit in requests. */
const xtid = (state = `product-page-${randomUuid()}`) => state

/** What the page knows about the visit and the customer. */
export const session = combineReducers({
  cookies,
  customer: combineReducers(customerParts),
  experiments,
  lastOrder,
  votes,
  cart,
  xtid,
})
