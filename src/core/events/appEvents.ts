import type { Credentials } from '../shell'
import { createEmitter } from './createEmitter'

/** What features tell each other, with its payload. The shell's own events come through `EventManager`. */
type AppEvents = {
  /** The customer's default wishlist changed. */
  refreshWishlist: Credentials & { temporaryWishlistId?: string }
  /** The customer saved a product, on whatever screen; the SKU tells which of its variations. */
  productAddedToWishlist: { prodId: string; sku?: string }
  /** The customer took a product out of the wishlist, on whatever screen. */
  productRemovedFromWishlist: { prodId: string }
  /** The cart's lines changed in a way for which the shell sends no event. */
  cartChanged: undefined
  /** The customer changed something about orders or vouchers. */
  ordersChanged: undefined
  /** Another customer, or nobody, is logged in; holds the id, or an empty text. */
  customerChanged: string
  /** A coupon was activated or its code copied; holds the code, or an empty text when the cart lost its coupon. */
  'crossCupom:activated': string
}

/** Reaches every listener of the app, on whatever screen it is. */
export const appEvents = createEmitter<AppEvents>()
