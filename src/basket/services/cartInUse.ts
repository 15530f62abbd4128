import { BFF_ACTIONS } from '../bff/vocabulary'
import { isBffEnable } from '../config/flags'
import { queryCache, sessionMetaOf } from '../session/queryCache'
import { takeTurn } from '../session/sessionSteps'
import { basketStore } from '../store/basketStore'

const cart = () => basketStore.getState().basketDomain.cart.data

/**
 * The id of the cart to ask delivery quotes for: the session's, or the classic basket's. Changes of the session's cart
 * that are still being sent come first, since the quotes depend on them.
 */
export async function cartIdInUse() {
  if (!isBffEnable(basketStore.getState())) return cart()?.id ?? ''
  if (isCartChanging()) await takeTurn({ send: async () => undefined })
  return sessionMetaOf('BASKET')?.cartId ?? ''
}

/** The step that opens the choice of delivery changes nothing, so its options needn't wait for it. */
const isCartChanging = () =>
  queryCache().isMutating({
    predicate: ({ options }) => options.mutationKey?.[0] !== BFF_ACTIONS.GO_TO_DELIVERY,
  }) > 0

/** Whether a store ships any of the lines. Such a cart always has express delivery. */
export const hasLineFromStore = () => cart()?.lines?.some((line) => line.additionalInfo?.SFS === 'true')
