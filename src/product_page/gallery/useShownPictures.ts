import { useChoice, useProduct } from '../store/productHooks'
import { shownPictures } from './shownPictures'

/** How a product looks as it is chosen: wherever it is pictured, it is the same piece. */
export function useShownPictures(productId: string) {
  const product = useProduct(productId)
  const { selectedVars } = useChoice(productId)
  return product ? shownPictures(product, selectedVars) : []
}
