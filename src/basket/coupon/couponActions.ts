import { tellRefusedStep } from '../../brand_views'
import { getCurrentRoute } from '../navigation/navigation'
import type { BasketState } from '../store/basketStore'
import { createSessionActionRequest } from '../session/sessionRequests'
import { awaitOn } from '../session/sessionSteps'
import { synchronizeSession } from '../session/synchronizeSession'
import { noteAppliedCoupon } from './noteAppliedCoupon'

const act = (state: BasketState, actionType: string, payload?: object) =>
  synchronizeSession(createSessionActionRequest(state, { actionType, payload }), state)

function changeCoupon(...step: Parameters<typeof act>) {
  const answered = act(...step)
  awaitOn(getCurrentRoute(), answered)
  void answered.then((answer) => answer && noteAppliedCoupon(answer), tellRefusedStep)
}

/** Callers don't wait: the store holds the result, and a failure shows a notice. */
export const createCoupon = (state: BasketState, couponId?: string) =>
  changeCoupon(state, 'APPLY_COUPON', { couponId })
export const deleteCoupon = (state: BasketState) => changeCoupon(state, 'REMOVE_COUPON')
/** A failure can be ignored, since the basket reloads when it shows again. */
export const goToBasket = (state: BasketState) => void act(state, 'GO_TO_BASKET').catch(() => undefined)

/** Resolves to the screen with the available coupons. */
export const proceedToCouponPromotion = (
  state: BasketState,
  place: { zipCode?: string; freightOptionId?: string | null },
) => act(state, 'GO_TO_SUGGESTED_COUPONS', place)
