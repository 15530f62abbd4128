import { isBffEnable } from '../config/flags'
import { sessionMetaOf } from '../session/queryCache'
import { basketStore } from '../store/basketStore'

const cart = () => basketStore.getState().basketDomain.cart.data

/** The cart that deliveries are asked for: the session's, or the classic basket's own. */
export const cartIdInUse = () =>
  isBffEnable(basketStore.getState()) ? (sessionMetaOf('BASKET')?.cartId ?? '') : (cart()?.id ?? '')

/** A nearby store sends some of it, and such a cart goes the fast way. */
export const hasLineFromStore = () => cart()?.lines?.some((line) => line.additionalInfo?.SFS === 'true')
