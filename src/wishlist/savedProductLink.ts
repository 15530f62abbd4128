import { BrandManager } from '../core/brand'
import { address, withQuery } from '../platform/address'
import type { WishlistItem } from './WishlistItem'

/** The product's page with the variation and offer that were saved. */
export function savedProductLink(item: WishlistItem) {
  const { prodId, productSku, pickupStoreIncluded, pickupStoreExclusive, offerId, additionalInfo } = item
  const link = `${BrandManager.brand}://produto/${address`${prodId}`}`
  return withQuery(link, {
    skuId: productSku,
    isO2O: Boolean(pickupStoreIncluded || pickupStoreExclusive),
    offerId: offerId || undefined,
    buyboxToken: additionalInfo?.buyboxToken || undefined,
  })
}
