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
/** The token that the list was asked for with. */
let tokenOfList = ''

export function hasNewToken() {
  const { token } = state().credentials
  return Boolean(token) && token !== tokenOfList
}

/** Loads the list anew, or its next page. What was asked for before a new beginning is dropped. */
export async function fetchWishlist(isReset: boolean) {
  if (!isReset) {
    // The list tells only once that its end was reached, maybe while it is being loaded anew.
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
  if (isFirst) tokenOfList = credentials.token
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

/** No screen shows the list any longer: the next one starts with the busy indicator. */
export function leaveWishlist() {
  loads.cancel()
  dispatch(loadingBegan())
}

/** Loads the list anew under a busy indicator. */
export function reloadWishlist() {
  loads.begin().write(loadingBegan())
  return fetchWishlist(true)
}

/** Before the list first opened, nothing here heard of the login that the merge follows. */
async function isLeftByVisitor() {
  const { merge, credentials } = state()
  return !merge && isLogged(credentials) && credentials.temporaryWishlistId && (await savedByVisitor.isMine())
}

/** Says whether the list may be loaded. It may not after a first failure, but a merge that goes on failing hides nothing. */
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
