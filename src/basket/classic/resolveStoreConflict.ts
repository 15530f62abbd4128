import { cartLinesOf } from '../store/basketStatus'
import { basketStore } from '../store/basketStore'
import { hideModalAction } from '../store/modal'
import { removeMultipleCartLines } from './cartLines'
import type { CONFLICT_RESOLUTION_TYPES, ConflictProduct } from './storeConflict'

/** Action that reports how the customer resolved a store conflict. */
const STORE_CONFLICT_RESOLVED = 'STORE_CONFLICT_RESOLVED'
type ResolutionType = (typeof CONFLICT_RESOLUTION_TYPES)[keyof typeof CONFLICT_RESOLUTION_TYPES]

/** Keeps these products and removes all others from the cart. */
export async function resolveStoreConflict(kept: ConflictProduct[], conflictResolutionType: ResolutionType) {
  basketStore.dispatch({ type: STORE_CONFLICT_RESOLVED, payload: { conflictResolutionType } })
  const lines = cartLinesOf(basketStore.getState())
  basketStore.dispatch(hideModalAction())
  const others = lines.filter(({ id }) => !kept.some(({ lineId }) => lineId === id))
  await removeMultipleCartLines(others.map(({ id }) => id))
}
