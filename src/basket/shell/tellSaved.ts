import { appEvents } from '../../core/events'
import { announceSaved } from '../../core/favourites'

/** The screens below the basket may show the saved products, or hearts. Those of a visitor have no heart. */
export function tellSaved(productId?: string, sku?: string) {
  if (productId) announceSaved(productId, true, sku)
  appEvents.emit('refreshWishlist', {})
}
