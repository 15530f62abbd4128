import { tellRefusedStep } from '../../brand_views'
import type { BasketState } from '../store/basketStore'
import { createSessionActionRequest } from '../session/sessionRequests'
import { synchronizeSession } from '../session/synchronizeSession'
import { noteAppliedCoupon } from './noteAppliedCoupon'

const act = (state: BasketState, actionType: string, payload?: object) =>
  synchronizeSession(createSessionActionRequest(state, { actionType, payload }), state)

const changeCoupon = (...step: Parameters<typeof act>) =>
  void act(...step).then((answer) => answer && noteAppliedCoupon(answer), tellRefusedStep)

/** The store tells how these went; nobody waits. */
export const createCoupon = (state: BasketState, couponId?: string) =>
  changeCoupon(state, 'APPLY_COUPON', { couponId })
export const deleteCoupon = (state: BasketState) => changeCoupon(state, 'REMOVE_COUPON')
/** The basket asks for itself again in any case. */
export const goToBasket = (state: BasketState) => void act(state, 'GO_TO_BASKET').catch(() => undefined)

/** Gives the screen with the coupons that fit the basket. */
export const proceedToCouponPromotion = (
  state: BasketState,
  place: { zipCode?: string; freightOptionId?: string | null },
) => act(state, 'GO_TO_SUGGESTED_COUPONS', place)
