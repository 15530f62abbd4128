import { logFailure, replyOf } from '../../core/failures'
import type { BasketConfig } from '../config/BasketConfig'
import { proceedToLegacyCheckout } from '../navigation/checkout'
import { basketStore } from '../store/basketStore'
import { actionCreators } from '../store/paymentDomain'
import type { BffActionRequest, BffScreenResponse, BffSessionMeta } from '../bff/protocol'
import { runningConfig, sessionMetaOf } from './queryCache'
import { createRestoreSessionRequest, sendToSession, type SessionRequest } from './sessionRequests'
import { customerEra, takeTurn } from './sessionSteps'

const { createRequestedAction, createFulfilledAction, createFailedAction } = actionCreators.BFF

/** Sends a request to the session and saves the answer in the basket's store. The classic basket has no session. */
export async function synchronizeSession(request: SessionRequest, { config }: { config: BasketConfig }) {
  if (!config.enableBFF) return undefined
  const keep = (answer: BffScreenResponse) => basketStore.dispatch(createFulfilledAction(answer))
  return takeTurn({ send: () => send(request), keep })
}

async function send(request: SessionRequest) {
  const era = customerEra()
  basketStore.dispatch(createRequestedAction())
  try {
    return await sendToSession(withLatestMeta(request))
  } catch (failure) {
    if (era !== customerEra()) throw failure
    logFailure('synchronizeSession', failure)
    basketStore.dispatch(createFailedAction(replyOf(failure).data))
    if (actionOf(request)?.type === 'GO_TO_PAYMENT') await proceedToLegacyCheckout()
    throw failure
  }
}

const actionOf = ({ url, data }: SessionRequest) =>
  url.endsWith('/session/action') ? (data as BffActionRequest) : undefined

function withLatestMeta(request: SessionRequest): SessionRequest {
  const action = actionOf(request)
  if (!action) return request
  // This action starts on the basket's own screen, whose latest record is in the cache, not in the store.
  const isFromBasket = action.type === 'GO_TO_SUGGESTED_COUPONS'
  const known = isFromBasket ? undefined : basketStore.getState().paymentDomain.data?.meta
  return { ...request, data: { ...action, meta: known ?? sessionMetaOf('BASKET') } }
}

/** Reloads a screen from the session, by its record. */
export const restoreSessionFromMeta = (meta: BffSessionMeta) => {
  const config = runningConfig()
  return synchronizeSession(createRestoreSessionRequest(config.api?.paymentBFF ?? '', meta), { config })
}
