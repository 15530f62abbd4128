import type { Middleware, UnknownAction } from '@reduxjs/toolkit'
import { logFailure } from '../../core/failures'
import { NativeBridge } from '../../core/shell'
import { freightCall } from '../store/entities/freights'
import type { Store } from '../store/entities/storeRecord'
import { selectStore, storesCall } from '../store/entities/stores'
import { currentRoute } from '../store/navigation'
import { showModal } from '../store/page/modal'
import { selectSku } from '../store/page/selectSku'
import { showBookAuthor } from '../store/page/selectedBookAuthor'
import { pageLoad } from '../store/pageLoad'
import { setExperiment } from '../store/session/experiment'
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

/** A failing report is logged; the action still reaches the reducers. */
function report(state: PageFacts, action: UnknownAction) {
  try {
    for (const tell of reports) tell(state, action)
  } catch (failure) {
    logFailure(`analyticsMiddleware ${action.type}`, failure)
  }
}

type Report = (state: PageFacts, action: UnknownAction) => void
type Action<Payload> = { match: (action: unknown) => action is { type: string; payload: Payload } }
const on =
  <Payload>(action: Action<Payload>, tell: (state: PageFacts, payload: Payload) => void): Report =>
  (state, given) => {
    if (action.match(given)) tell(state, given.payload)
  }

const freightReport =
  (event: 'freight:calculate' | 'freight:error') => (state: PageFacts, payload: FreightPayload) => {
    if (currentRoute(state.nav)?.routeName === 'produto')
      dispatchEvent(event, createFreightBody(state, payload))
  }

/** The events that each action emits, made from the state before the action. */
const reports: readonly Report[] = [
  on(pageLoad, (state) => {
    dispatchEvent('page:load', createPageLoadBody(state))
    const body = createOfferBody(state)
    if (body.offer) dispatchEvent('sku:select', body)
  }),
  on(selectSku, (state) => dispatchEvent('sku:select', createOfferBody(state))),
  on(setExperiment, (_state, exposure) =>
    dispatchEvent('experiment:exposure', createSingleExperimentBody(exposure)),
  ),
  on(freightCall.success, freightReport('freight:calculate')),
  on(freightCall.failure, freightReport('freight:error')),
  on(showBookAuthor, (_state, author) => dispatchEvent('bookauthor:show', author)),
  on(storesCall.success, (_state, found) => {
    dispatchEvent('pickupStore:search', createPickupStoreSearchBody(found))
    dispatchEvent('hasPickUpStore', createHasPickupStoreBody(found))
  }),
  on(selectStore, (_state, store) => dispatchEvent('pickupStore:select', createPickupStoreSelectBody(store))),
  on(storesCall.failure, (_state, { err }) => {
    const { body } = (err ?? {}) as { body?: { stores?: readonly Store[] } }
    if (body?.stores?.length === 0)
      dispatchEvent('pickupStore:error', createPickupStoreSearchErrorBody({ stores: body.stores }))
  }),
  on(showModal, (_state, { id }) => {
    const kind = /^modal-(rewrapped|used)$/.exec(id)?.[1]
    if (kind) NativeBridge.Analytics.logEvent(`showModal:${kind}`, {})
  }),
]
