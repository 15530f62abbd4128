import { setRecommendationProducts } from '../store/page/selectedRecommendation'
import type { PageThunk } from '../store/productState'

/** Selects a recommended product to buy with the current one, or deselects it. */
export const toggleRecommendationProducts =
  (type: string, id: string): PageThunk =>
  (dispatch, getState) => {
    const { product, selectedRecommendation } = getState()
    if (!product) return
    const taken = selectedRecommendation[product.id]?.[type] ?? []
    const products = taken.includes(id) ? taken.filter((one) => one !== id) : [...taken, id]
    dispatch(setRecommendationProducts({ productId: product.id, type, products }))
  }
