import type { UnknownAction } from '@reduxjs/toolkit'
import { trace } from '../core/crash'
import { logFailure, orElse } from '../core/failures'
import { announceSaved } from '../core/favourites'
import { createRunner, type Run } from '../core/loading'
import { EventManager, NativeBridge } from '../core/shell'
import { isEmpty, type GivenCredentials } from './credentials'
import {
  getWishlistRequest,
  mergeTemporaryListToWishlistAPIRequest,
  pageSize,
  removeItemFromWishlistRequest,
  type WishlistConfigs,
} from './requests'
import { store } from './store'
import { trackPage } from './trackPage'
import { skuOf, type WishlistItem } from './WishlistItem'
import {
  itemRemoved,
  loadingBegan,
  mergeFailed,
  pageArrived,
  pageAsked,
  pageFailed,
  removalFailed,
  updateConfigs,
  updateCredentials,
} from './wishlistReducer'

const state = () => store().getState().wishlist
const dispatch = (action: UnknownAction) => void store().dispatch(action)
const loads = createRunner(dispatch)

let firstPage = Promise.resolve()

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
  const { credentials, configs, offset, totalItems } = state()
  if (isEmpty(credentials)) return run.write(pageFailed('emptyList'))
  const start = isFirst ? 0 : offset + pageSize
  if (!isFirst && totalItems !== -1 && start >= totalItems) return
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
    run.write(pageFailed('error'))
  }
}

/** Shows the busy indicator, and ends what is still being loaded for the session before. */
function beginFor(session: GivenCredentials | null) {
  const run = loads.begin()
  run.write(loadingBegan())
  dispatch(updateCredentials(session ?? {}))
  return run
}

/** Loads the list for a screen that opens. */
export function openWishlist({ configs, ...session }: GivenCredentials & { configs: WishlistConfigs }) {
  trace('Wishlist loadWishlist')
  dispatch(updateConfigs(configs))
  beginFor(session)
  return fetchWishlist(true)
}

/** No screen shows the list any longer: the next one starts with the busy indicator. */
export function leaveWishlist() {
  loads.cancel()
  dispatch(loadingBegan())
}

/** Loads the list anew under a busy indicator, of another session where one is given. */
export function reloadWishlist(session: GivenCredentials | null = {}) {
  trace('Wishlist reloadWishlistWithCredentials')
  beginFor(session)
  return fetchWishlist(true)
}

/** After a login: what the visitor saved joins the customer's list. The shell then asks to load that. */
export async function syncTemporaryListToWishlist(session: GivenCredentials | null = {}) {
  trace('Wishlist syncTemporaryListToWishlistWithCredentials')
  const run = beginFor(session)
  const { credentials, configs, wishlistItems } = state()
  if (!credentials.temporaryWishlistId || !wishlistItems.length) return fetchWishlist(true)
  try {
    await mergeTemporaryListToWishlistAPIRequest(credentials, configs)
    EventManager.temporaryListMigrationSuccess()
  } catch (failure) {
    logFailure('syncTemporaryListToWishlist error', failure)
    run.write(mergeFailed())
  }
}

/** Takes a product out at once; it returns to its place when the service refuses. */
export async function removeFromWishlist(item: WishlistItem) {
  const { credentials, configs, wishlistItems } = state()
  const { prodId } = item
  const skuId = skuOf(item)
  const place = wishlistItems.findIndex((one) => skuOf(one) === skuId)
  const shown = loads.current()
  dispatch(itemRemoved(item))
  const answer = await orElse('removeFromWishlist error', undefined, () =>
    removeItemFromWishlistRequest(credentials, configs, item),
  )
  if (!answer) {
    // A list that was loaded since then tells by itself what is saved.
    if (shown.isCurrent()) dispatch(removalFailed({ item, place }))
    return
  }
  if (answer.status === 204) {
    announceSaved(prodId, false)
    EventManager.sendEvent('productRemovedFromWishlist', { skuId })
  }
  if (state().credentials.customerId === credentials.customerId) showWithout(item)
  NativeBridge.CartManager.productRemoved(skuId, prodId)
}

/** A list loaded in the meantime may still hold the product; and once nothing is shown, there may be more to load. */
function showWithout(item: WishlistItem) {
  dispatch(itemRemoved(item))
  const { wishlistItems, totalItems, showLoadingSpinner } = state()
  if (wishlistItems.length || showLoadingSpinner) return
  if (totalItems > 0) void reloadWishlist()
  else dispatch(pageFailed('emptyList'))
}
