import { brandPrefix, trackGAImpressions, trackGAImpressionsPaginationEvent } from '../core/tracking'
import type { WishlistItem } from './WishlistItem'

/** Reports to analytics which products a page of the list showed. */
export function trackPage(products: WishlistItem[], isFirst: boolean) {
  if (!isFirst) {
    const screen = `${brandPrefix(globalThis.httpClientConfigs.brand)}Whishlist`
    return trackGAImpressionsPaginationEvent(screen, 'Favoritos', products, 'Wishlist', 'wishlist')
  }
  const shown = products.map(({ name, prodId, productSku, price, categorySlug }, index) => ({
    name,
    id: prodId,
    sku: productSku,
    price,
    category: categorySlug,
    position: index + 1,
  }))
  trackGAImpressions('Whishlist', [{ name: 'Favoritos', products: shown }], 'Whishlist')
}
