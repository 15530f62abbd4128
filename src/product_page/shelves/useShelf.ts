import { shallowEqual } from 'react-redux'
import type { RecommendedProduct } from '../store/composition'
import { useComposition } from '../store/productHooks'
import { usePageState } from '../store/usePageState'

/** A recommended product with what tells its vendor of a press. */
export type ShelfProduct = {
  readonly id: string
  readonly record: RecommendedProduct
  readonly trackingUrl?: string
  readonly queryString?: string
}

/** What stands at a place of the product's page, as far as the products are known. */
export function useShelf(productId: string, placement: string) {
  const shelf = useComposition(productId)?.components?.[placement]
  const items = shelf?.products ?? []
  const records = usePageState(({ products }) => items.map(({ id }) => products[id]), shallowEqual)
  const products = items.flatMap<ShelfProduct>((item, place) => {
    const record = records[place]
    return record ? { ...item, record } : []
  })
  return { type: shelf?.type, title: shelf?.title, products }
}
