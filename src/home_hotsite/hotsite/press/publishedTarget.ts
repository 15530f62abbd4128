import type { ComponentData, Publication } from '../../../core/api'
import { addQueryParam, getProductIdFromLink, isProductPageLink } from '../../../core/links'

export type Pressed = ComponentData | Publication
type Target = { product: string } | { link: string }

const linkFields = ['link', 'linkUrl', 'buttonUrl', 'buttonLink']
const idFields = ['productId', 'prodId', 'id']

/** Where a pressed item leads: to a product, or to a link that keeps the seller of the page. */
export function publishedTarget(item: Pressed, sellerId?: string | null): Target | undefined {
  if (item.type === 'zemba-product' || item.type === 'product' || item.search === 'CELL') {
    const id = firstText(item, idFields)
    return id ? { product: id } : undefined
  }
  const link = firstText(item, linkFields)
  if (!link) return undefined
  const product = isProductPageLink(link) && getProductIdFromLink(link)
  if (product) return { product }
  return { link: (sellerId && addQueryParam(link, 'sellerId', sellerId)) || link }
}

const firstText = (item: Pressed, fields: string[]) =>
  fields
    .map((field) => item[field])
    .find((value): value is string => typeof value === 'string' && value !== '')
