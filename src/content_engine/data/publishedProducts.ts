import type { ComponentData } from '../../core/api'
import { extraParams } from '../../core/links'

/** The product that a published item names; editors' tools write its id as text or as a number. */
export const productIdOf = (item: ComponentData | null | undefined) =>
  item?.productId ? String(item.productId) : undefined

/** The products that published items name, in their order. */
export const productIdsOf = (items: readonly ComponentData[] | null | undefined) =>
  (items ?? []).flatMap((item) => productIdOf(item) ?? [])

/** The campaign of each of these products, in the same order; undefined where an item has none. */
export const campaignsOf = (items: readonly ComponentData[]) => items.filter(productIdOf).map(extraParams)
