import type { UnknownAction } from '@reduxjs/toolkit'
import { trace } from '../core/crash'
import { logFailure, orElse } from '../core/failures'
import { announceSaved } from '../core/favourites'
import { createRunner, type Run } from '../core/loading'
import { EventManager, NativeBridge } from '../core/shell'
import { showToast } from '../platform/toast'
import { isEmpty } from './credentials'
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
  merged,
  mergeFailed,
  pageArrived,
  pageAsked,
  pageFailed,
  removalFailed,
  restFailed,
  updateConfigs,
} from './wishlistReducer'

const state = () => store().getState().wishlist
const dispatch = (action: UnknownAction) => void store().dispatch(action)
const loads = createRunner(dispatch)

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

let merging: Promise<void> | undefined

/** What a visitor saved joins the list of the customer who has logged in. */
export const syncTemporaryListToWishlist = () =>
  (merging ??= mergeLists().finally(() => (merging = undefined)))

async function mergeLists() {
  trace('Wishlist syncTemporaryListToWishlist')
  const { credentials, configs, wishlistItems } = state()
  const { customerId, temporaryWishlistId } = credentials
  const visitor = { customerId: '', token: '', temporaryWishlistId }
  // The list may never have loaded, or have grown since.
  const hasSaved =
    wishlistItems.length > 0 || (await getWishlistRequest(visitor, configs, 0)).products.length > 0
  const isSameCustomer = () => state().credentials.customerId === customerId
  if (hasSaved && isSameCustomer()) await mergeTemporaryListToWishlistAPIRequest(credentials, configs)
  if (!isSameCustomer()) return
  dispatch(merged())
  if (hasSaved) EventManager.temporaryListMigrationSuccess()
}

/** Says whether the list may be loaded. It may not after a first failure, but a merge that goes on failing hides nothing. */
async function mergeIfDue(run: Run<UnknownAction>) {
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
    showToast('Não deu certo. Tente novamente.')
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
