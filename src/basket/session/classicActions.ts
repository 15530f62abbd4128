import type { BasketState } from '../store/basketStore'
import { goToBasket as returnToBasket } from './couponActions'

/** Takes the session back to the classic basket, where it allows that step. */
export function goToBasket(state: BasketState) {
  if (state.paymentDomain.data?.next?.includes('GO_TO_BASKET')) returnToBasket(state)
}
