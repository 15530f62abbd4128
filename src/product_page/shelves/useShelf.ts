import { shallowEqual } from 'react-redux'
import type { RecommendedProduct } from '../store/composition'
import { useComposition } from '../store/productHooks'
import { usePageState } from '../store/usePageState'

/** A recommended product, with its vendor's tracking data. */
export type ShelfProduct = {
  readonly id: string
  readonly record: RecommendedProduct
  readonly trackingUrl?: string
  readonly queryString?: string
}

/** The shelf at a placement of the product's page, with the products whose data is loaded. */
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
