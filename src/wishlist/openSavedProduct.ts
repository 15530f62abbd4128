import { BrandManager } from '../core/brand'
import { trace } from '../core/crash'
import { openDeeplink } from '../core/links'
import { address, withQuery } from '../platform/address'
import type { WishlistItem } from './WishlistItem'

/** Opens the product's page with the variation and offer that were saved. */
export function openSavedProduct(item: WishlistItem) {
  const { prodId, productSku, pickupStoreIncluded, pickupStoreExclusive, offerId, additionalInfo } = item
  trace(`Wishlist openProductPage ${prodId}`)
  const link = `${BrandManager.brand}://produto/${address`${prodId}`}`
  void openDeeplink(
    withQuery(link, {
      skuId: productSku,
      isO2O: Boolean(pickupStoreIncluded || pickupStoreExclusive),
      offerId: offerId || undefined,
      buyboxToken: additionalInfo?.buyboxToken || undefined,
    }),
  )
}
