import { createAction, type UnknownAction } from '@reduxjs/toolkit'
import { byId, type ById } from '../calls/follow'

type Taken = { readonly productId: string; readonly type: string; readonly products: readonly string[] }
/** Sets the recommended products that the customer buys together with a product, for one placement. */
export const setRecommendationProducts = createAction<Taken>('SET_RECOMMENDATION_PRODUCTS')

/** The recommended products that the customer has selected, by product and placement. */
export function selectedRecommendation(
  state: ById<Readonly<Record<string, readonly string[]>>> = byId(),
  action: UnknownAction,
) {
  if (!setRecommendationProducts.match(action)) return state
  const { productId, type, products } = action.payload
  return byId(state, { [productId]: { ...state[productId], [type]: products } })
}
