import { useChoice, useProduct } from '../store/productHooks'
import { shownPictures } from './shownPictures'

/** The product's pictures for the chosen variations, for every place that shows the product. */
export function useShownPictures(productId: string) {
  const product = useProduct(productId)
  const { selectedVars } = useChoice(productId)
  return product ? shownPictures(product, selectedVars) : []
}
