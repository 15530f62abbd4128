import { tellRefusedStep } from '../brand_views'
import { orElse } from '../core/failures'
import { announceSaved } from '../core/favourites'
import { EventManager, NativeBridge } from '../core/shell'
import { removeItemFromWishlistRequest } from './requests'
import { dispatch, state } from './store'
import { loads, reloadWishlist } from './wishlistActions'
import { skuOf, type WishlistItem } from './WishlistItem'
import { itemRemoved, pageFailed, removalFailed } from './wishlistReducer'

/** Removes a product optimistically: it returns to its place if the service refuses. */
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
    tellRefusedStep()
    // A list that was loaded since then already shows what is saved.
    if (shown.isCurrent()) dispatch(removalFailed({ item, place }))
    return
  }
  const isGone = answer.status === 204
  if (isGone) EventManager.sendEvent('productRemovedFromWishlist', { skuId })
  // After a change of customer, the new one may have saved the same product.
  if (state().credentials.customerId === credentials.customerId) {
    showWithout(item)
    if (isGone) announceRemoved(prodId)
  }
  NativeBridge.CartManager.productRemoved(skuId, prodId)
}

/** Empties the product's hearts, unless another of its variations is saved. */
function announceRemoved(prodId: string) {
  const other = state().wishlistItems.find((item) => item.prodId === prodId)
  announceSaved(prodId, Boolean(other), other && skuOf(other))
}

/** A list loaded in the meantime may still contain the product. Once no product is left, more may have to be loaded. */
function showWithout(item: WishlistItem) {
  dispatch(itemRemoved(item))
  const { wishlistItems, totalItems, showLoadingSpinner } = state()
  if (wishlistItems.length || showLoadingSpinner) return
  if (totalItems > 0) void reloadWishlist()
  else dispatch(pageFailed('emptyList'))
}
