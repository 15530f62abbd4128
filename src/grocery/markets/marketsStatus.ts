import type { GroceryState } from '../store/GroceryState'
import { marketPlace } from './marketPlace'

/** What is known of the markets near the customer. What was told of another place says nothing of this one. */
export function marketsStatus({ app, store }: Pick<GroceryState, 'app' | 'store'>) {
  const { list, listPlace, types, pending } = store
  if (pending.list !== false) return list?.length && types ? 'ready' : 'loading'
  if (!list || listPlace !== marketPlace(app)) return 'failed'
  if (!list.length) return 'none'
  return types ? 'ready' : 'loading'
}
