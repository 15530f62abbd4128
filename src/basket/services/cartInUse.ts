import { isBffEnable } from '../config/flags'
import { sessionMetaOf } from '../session/queryCache'
import { basketStore } from '../store/basketStore'

const cart = () => basketStore.getState().basketDomain.cart.data

/** The id of the cart to ask delivery quotes for: the session's, or the classic basket's. */
export const cartIdInUse = () =>
  isBffEnable(basketStore.getState()) ? (sessionMetaOf('BASKET')?.cartId ?? '') : (cart()?.id ?? '')

/** Whether a store ships any of the lines. Such a cart always has express delivery. */
export const hasLineFromStore = () => cart()?.lines?.some((line) => line.additionalInfo?.SFS === 'true')
