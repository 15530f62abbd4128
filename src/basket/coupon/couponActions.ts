import { tellRefusedStep } from '../../brand_views'
import type { BasketState } from '../store/basketStore'
import { createSessionActionRequest } from '../session/sessionRequests'
import { synchronizeSession } from '../session/synchronizeSession'

const act = (state: BasketState, actionType: string, payload?: object) =>
  synchronizeSession(createSessionActionRequest(state, { actionType, payload }), state)

/** The store tells how these went; nobody waits. */
export const createCoupon = (state: BasketState, couponId?: string) =>
  void act(state, 'APPLY_COUPON', { couponId }).catch(tellRefusedStep)
export const deleteCoupon = (state: BasketState) => void act(state, 'REMOVE_COUPON').catch(tellRefusedStep)
/** The basket asks for itself again in any case. */
export const goToBasket = (state: BasketState) => void act(state, 'GO_TO_BASKET').catch(() => undefined)

/** Gives the screen with the coupons that fit the basket. */
export const proceedToCouponPromotion = (
  state: BasketState,
  place: { zipCode?: string; freightOptionId?: string | null },
) => act(state, 'GO_TO_SUGGESTED_COUPONS', place)
