import type { UnknownAction } from '@reduxjs/toolkit'
import { trace } from '../core/crash'
import { logFailure } from '../core/failures'
import { savedByVisitor } from '../core/favourites'
import { createRunner, type Run } from '../core/loading'
import { isEmpty, isLogged } from './credentials'
import { getWishlistRequest, pageSize, type WishlistConfigs } from './requests'
import { dispatch, state } from './store'
import { syncTemporaryListToWishlist } from './syncTemporaryList'
import { trackPage } from './trackPage'
import {
  loadingBegan,
  mergeFailed,
  mergeIsDue,
  pageArrived,
  pageAsked,
  pageFailed,
  restFailed,
  updateConfigs,
} from './wishlistReducer'

/** The loads of the list. */
export const loads = createRunner(dispatch)

let firstPage = Promise.resolve()
/** The token with which the list was loaded. */
let tokenOfList = ''

export function hasNewToken() {
  const { credentials, hasRestFailed } = state()
  // After a failed page the customer's retry uses the new token, and the list keeps its place.
  return Boolean(credentials.token) && credentials.token !== tokenOfList && !hasRestFailed
}

/** Loads the list from its start, or its next page. A new start cancels earlier requests. */
export async function fetchWishlist(isReset: boolean) {
  if (!isReset) {
    // The list component reports only once that its end was reached, maybe during a reload.
    await firstPage
    return loads.nextPage((run) => loadPage(run, false))
  }
  trace('Wishlist refresh')
  loads.begin().write(pageAsked())
  firstPage = loads.nextPage((run) => loadPage(run, true))
  return firstPage
}

async function loadPage(run: Run<UnknownAction>, isFirst: boolean) {
  if (isFirst && !(await mergeIfDue(run))) return
  const { credentials, configs, offset, totalItems } = state()
  if (isEmpty(credentials)) return run.write(pageFailed('emptyList'))
  const start = isFirst ? 0 : offset + pageSize
  if (!isFirst && totalItems !== -1 && start >= totalItems) return
  tokenOfList = credentials.token
  run.write(pageAsked())
  try {
    const { products, total } = await getWishlistRequest(credentials, configs, start, run.signal)
    if (!run.isCurrent()) return
    if (!products.length && (isFirst || !state().wishlistItems.length))
      return run.write(pageFailed('emptyList'))
    trackPage(products, isFirst)
    run.write(pageArrived({ products, total, isFirst }))
  } catch (failure) {
    if (!run.isCurrent()) return
    logFailure('fetchWishlist error', failure)
    run.write(isFirst ? pageFailed('error') : restFailed())
  }
}

/** Loads the list for a screen that opens. */
export function openWishlist(configs: WishlistConfigs) {
  trace('Wishlist loadWishlist')
  dispatch(updateConfigs(configs))
  return reloadWishlist()
}

/** Called when the last screen with the list closes, so that the next one starts with the loading indicator. */
export function leaveWishlist() {
  loads.cancel()
  dispatch(loadingBegan())
}

/** Reloads the list behind a loading indicator. */
export function reloadWishlist() {
  loads.begin().write(loadingBegan())
  return fetchWishlist(true)
}

/** Whether a visitor's products are still to be merged after a login that happened before the list first opened. */
async function isLeftByVisitor() {
  const { merge, credentials } = state()
  return !merge && isLogged(credentials) && credentials.temporaryWishlistId && (await savedByVisitor.isMine())
}

/**
 * Merges a visitor's products, if that is due, and says whether the list may load now. It may not after the first
 * failure, but later ones no longer hide the list.
 */
async function mergeIfDue(run: Run<UnknownAction>) {
  if (await isLeftByVisitor()) run.write(mergeIsDue())
  if (!run.isCurrent()) return false
  const { merge } = state()
  if (!merge) return true
  try {
    await syncTemporaryListToWishlist()
  } catch (failure) {
    logFailure('syncTemporaryListToWishlist error', failure)
    dispatch(mergeFailed())
    if (merge === 'due') run.write(pageFailed('error'))
    return merge === 'failed'
  }
  return run.isCurrent()
}
