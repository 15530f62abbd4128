import { isCouponPromotionEnabled } from '../config/flags'
import { BASKET_NO_NETWORK_CONNECTION_STATUS } from './basket'
import type { BasketState } from './basketStore'
import type { CartLine } from './records'

/** What the classic basket shows. */
export const BASKET_STATUS = {
  EMPTY: 'BASKET_EMPTY_STATUS',
  FULL: 'BASKET_FULL_STATUS',
  LOADING: 'BASKET_LOADING_STATUS',
  NOT_CONNECTED: BASKET_NO_NETWORK_CONNECTION_STATUS,
} as const
type BasketStatus = (typeof BASKET_STATUS)[keyof typeof BASKET_STATUS]

export function getBasketStatus({ basket, basketDomain }: BasketState): BasketStatus {
  const { status, data } = basketDomain.cart
  if (basket.status === BASKET_STATUS.NOT_CONNECTED || status === 'FAILED') return BASKET_STATUS.NOT_CONNECTED
  if (status !== 'FULFILLED') return BASKET_STATUS.LOADING
  return data?.lines?.length === 0 ? BASKET_STATUS.EMPTY : BASKET_STATUS.FULL
}

/** The cart's lines; empty until a cart is loaded. */
export const cartLinesOf = ({ basketDomain }: BasketState) => basketDomain.cart.data?.lines ?? []

/** The cart's lines; until a cart is loaded a single empty one, which draws a placeholder. */
export const getBasketLines = ({ basketDomain }: BasketState): Partial<CartLine>[] =>
  basketDomain.cart.data?.lines ?? [{}]

export const isPickUpInStore = ({ basketDomain }: BasketState) =>
  basketDomain.cart.data?.pickUpInStore?.eligible ?? false

export const hasSuggestedCoupons = (state: BasketState) =>
  isCouponPromotionEnabled(state) &&
  Object.keys(state.basketDomain.cart.data?.suggestedCoupons ?? {}).length > 0

export const shouldHaveParallax = ({ basketDomain }: BasketState) =>
  (basketDomain.cart.data?.lines?.length ?? 0) > 0
