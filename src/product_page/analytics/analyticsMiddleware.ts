import type { Middleware, UnknownAction } from '@reduxjs/toolkit'
import { logFailure } from '../../core/failures'
import { NativeBridge } from '../../core/shell'
import type { Store } from '../store/entities/storeRecord'
import { currentRoute } from '../store/navigation'
import { dispatchEvent } from './emitter'
import { createSingleExperimentBody } from './otherBodies'
import { createFreightBody, createOfferBody, createPageLoadBody, type FreightPayload } from './pageBodies'
import type { PageFacts } from './pageFacts'
import {
  createHasPickupStoreBody,
  createPickupStoreSearchBody,
  createPickupStoreSearchErrorBody,
  createPickupStoreSelectBody,
} from './storeBodies'

/** Reports what customers see and do, from the actions that the page's store gets. */
export const analyticsMiddleware: Middleware<object, PageFacts> = (page) => (next) => (action) => {
  report(page.getState(), action as UnknownAction)
  return next(action)
}

/** A report that fails disturbs nobody. */
function report(state: PageFacts, { type, payload }: UnknownAction) {
  try {
    if (Object.hasOwn(reports, type)) reports[type]?.(state, payload as never)
  } catch (failure) {
    logFailure(`analyticsMiddleware ${type}`, failure)
  }
}

const freightReport =
  (event: 'freight:calculate' | 'freight:error') => (state: PageFacts, payload: FreightPayload) => {
    if (currentRoute(state.nav)?.routeName === 'produto')
      dispatchEvent(event, createFreightBody(state, payload))
  }

/** What each action type reports, with the state from before the action. */
const reports: Record<string, (state: PageFacts, payload: never) => void> = {
  LOAD_PAGE_FINISH(state) {
    dispatchEvent('page:load', createPageLoadBody(state))
    const body = createOfferBody(state)
    if (body.offer) dispatchEvent('sku:select', body)
  },
  SELECT_SKU: (state) => dispatchEvent('sku:select', createOfferBody(state)),
  SET_EXPERIMENT: (_state, payload: Parameters<typeof createSingleExperimentBody>[0]) =>
    dispatchEvent('experiment:exposure', createSingleExperimentBody(payload)),
  FETCH_FREIGHT_SUCCESS: freightReport('freight:calculate'),
  FETCH_FREIGHT_FAILURE: freightReport('freight:error'),
  SHOW_BOOK_AUTHOR: (_state, author: string) => dispatchEvent('bookauthor:show', author),
  FETCH_STORE_SUCCESS(_state, payload: Parameters<typeof createPickupStoreSearchBody>[0]) {
    dispatchEvent('pickupStore:search', createPickupStoreSearchBody(payload))
    dispatchEvent('hasPickUpStore', createHasPickupStoreBody(payload))
  },
  SELECT_STORE: (_state, store: Store) =>
    dispatchEvent('pickupStore:select', createPickupStoreSelectBody(store)),
  FETCH_STORE_ERROR(_state, { err }: { err?: { body?: { stores?: readonly Store[] } } }) {
    const body = err?.body
    if (body?.stores?.length === 0)
      dispatchEvent('pickupStore:error', createPickupStoreSearchErrorBody({ stores: body.stores }))
  },
  SHOW_MODAL(_state, { id }: { id?: string }) {
    const kind = /^modal-(rewrapped|used)$/.exec(id ?? '')?.[1]
    if (kind) NativeBridge.Analytics.logEvent(`showModal:${kind}`, {})
  },
}
