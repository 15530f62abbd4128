import { isFurnitures } from '../product/categories'
import { useConfiguration } from '../store/pageHooks'
import { useBreadcrumb, useProduct } from '../store/productHooks'

const sides = ['height', 'width', 'depth'] as const

/** The known dimensions of a piece of furniture, in centimetres; empty for other products. */
export function useMeasures(productId: string) {
  const isFurniture = isFurnitures(useConfiguration(), useBreadcrumb(productId))
  const dimensions = useProduct(productId)?.dimensions
  const known = sides.map((side) => ({ side, length: dimensions?.[side] }))
  return isFurniture ? known.filter(({ length }) => length) : []
}
