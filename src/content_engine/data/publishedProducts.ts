import type { ComponentData } from '../../core/api'

/** The products that published items name, in their order. */
export const productIdsOf = (items: readonly ComponentData[] | null | undefined) =>
  (items ?? []).flatMap(({ productId }) => (productId ? [String(productId)] : []))
