import type { Target } from './openOnce'
import { getProductIdFromLink, isProductPageLink } from './productLinks'

/** Where a published item leads: the first link that it has among these fields. */
export function targetOf(item: object | null | undefined, fields: readonly string[]) {
  const values = new Map(Object.entries(item ?? {}))
  const link = fields
    .map((field) => values.get(field) as unknown)
    .find((value): value is string => typeof value === 'string' && value !== '')
  return link === undefined ? undefined : { link }
}

/** The same target, except that a link to a product's page of the web store leads to the product. */
export function orProduct(target: { link: string } | undefined): Target | undefined {
  const product = isProductPageLink(target?.link) && getProductIdFromLink(target?.link)
  return product ? { product } : target
}
