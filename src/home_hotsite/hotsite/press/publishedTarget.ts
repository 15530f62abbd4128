import type { ComponentData, Publication } from '../../../core/api'
import { firstFilled, orProduct, soldBy, targetOf, type Target } from '../../../core/links'

/** Where a pressed item of a page leads: to a product or a link, with the offers of the page's seller. */
export const publishedTarget = (item: ComponentData | Publication, sellerId?: string | null) =>
  soldBy(sellerId, targetOfItem(item))

function targetOfItem(item: ComponentData | Publication): Target | undefined {
  if (item.type === 'zemba-product' || item.type === 'product' || item.search === 'CELL') {
    const product = firstFilled(item, ['productId', 'prodId', 'id'])
    return product ? { product } : undefined
  }
  return orProduct(targetOf(item, ['link', 'linkUrl', 'buttonUrl', 'buttonLink']))
}
