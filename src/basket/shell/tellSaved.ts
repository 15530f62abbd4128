import { appEvents } from '../../core/events'
import { announceSaved, savedByVisitor } from '../../core/favourites'
import { customerNow } from '../../core/session'

/** The screens below the basket may show the saved products, or hearts. Those of a visitor have no heart. */
export function tellSaved(productId?: string, sku?: string) {
  if (!customerNow()) savedByVisitor.note()
  if (productId) announceSaved(productId, true, sku)
  appEvents.emit('refreshWishlist', {})
}
