import { appEvents } from '../../core/events'
import { announceSaved, savedByVisitor } from '../../core/favourites'
import { customerNow } from '../../core/session'

/** Updates saved products and their hearts on other screens. A visitor's saved products have no heart. */
export function tellSaved(productId?: string, sku?: string) {
  if (!customerNow()) savedByVisitor.note()
  if (productId) announceSaved(productId, true, sku)
  appEvents.emit('refreshWishlist', {})
}
