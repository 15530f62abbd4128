import type { Target } from './openOnce'
import { getProductIdFromLink, isProductPageLink } from './productLinks'
import { addQueryParam } from './urls'

/** The first of these fields that a published item fills; editors' tools write ids as texts or as numbers. */
export function firstFilled(item: object | null | undefined, fields: readonly string[]) {
  const values = new Map<string, unknown>(Object.entries(item ?? {}))
  const texts = fields
    .map((field) => values.get(field))
    .map((value) => (typeof value === 'number' ? `${value}` : value))
  return texts.find((value): value is string => typeof value === 'string' && value !== '')
}

/** Where a published item leads: the first link that it has among these fields. */
export function targetOf(item: object | null | undefined, fields: readonly string[]) {
  const link = firstFilled(item, fields)
  return link === undefined ? undefined : { link }
}

/** The same target, except that a link to a product's page of the web store leads to the product. */
export function orProduct(target: { link: string } | undefined): Target | undefined {
  const product = isProductPageLink(target?.link) && getProductIdFromLink(target?.link)
  return product ? { product } : target
}

/** The same target with the offers of a seller, where there is one. */
export function soldBy(sellerId: string | null | undefined, target: Target | undefined): Target | undefined {
  if (!sellerId || !target) return target
  if ('link' in target) return { link: addQueryParam(target.link, 'sellerId', sellerId) || target.link }
  if (!('product' in target)) return target
  return { ...target, parameters: [`sellerId=${sellerId}`, ...(target.parameters ?? [])] }
}
