import { setRecommendationProducts } from '../store/page/selectedRecommendation'
import type { PageThunk } from '../store/productState'

/** Takes a recommended product along with the product in front, or leaves it again. */
export const toggleRecommendationProducts =
  (type: string, id: string): PageThunk =>
  (dispatch, getState) => {
    const { product, selectedRecommendation } = getState()
    if (!product) return
    const taken = selectedRecommendation[product.id]?.[type] ?? []
    const products = taken.includes(id) ? taken.filter((one) => one !== id) : [...taken, id]
    dispatch(setRecommendationProducts({ productId: product.id, type, products }))
  }
