import type { BasketState } from '../store/basketStore'
import { createSessionActionRequest } from '../session/sessionRequests'
import { synchronizeSession } from '../session/synchronizeSession'

const act = (state: BasketState, actionType: string, payload?: object) =>
  synchronizeSession(createSessionActionRequest(state, { actionType, payload }), state)

/** The store tells how it went; nobody waits. */
function start(state: BasketState, actionType: string, payload?: object) {
  act(state, actionType, payload).catch(() => undefined)
}

export const createCoupon = (state: BasketState, couponId?: string) =>
  start(state, 'APPLY_COUPON', { couponId })
export const deleteCoupon = (state: BasketState) => start(state, 'REMOVE_COUPON')
export const goToBasket = (state: BasketState) => start(state, 'GO_TO_BASKET')

/** Gives the screen with the coupons that fit the basket. */
export const proceedToCouponPromotion = (
  state: BasketState,
  place: { zipCode?: string; freightOptionId?: string | null },
) => act(state, 'GO_TO_SUGGESTED_COUPONS', place)
