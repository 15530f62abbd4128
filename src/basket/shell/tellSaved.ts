import { appEvents } from '../../core/events'
import { announceSaved } from '../../core/favourites'

/** Updates saved products and their hearts on other screens. A visitor's saved products have no heart. */
export function tellSaved(productId?: string, sku?: string) {
  if (productId) announceSaved(productId, true, sku)
  appEvents.emit('refreshWishlist', {})
}
