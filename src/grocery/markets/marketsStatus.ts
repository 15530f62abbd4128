import type { GroceryState } from '../store/GroceryState'
import { marketPlace } from './marketPlace'

/** Whether the markets near the customer are loaded. A list for another place doesn't count. */
export function marketsStatus({ app, store }: Pick<GroceryState, 'app' | 'store'>) {
  const { list, listPlace, types, pending } = store
  if (pending.list !== false) return list?.length && types ? 'ready' : 'loading'
  if (!list || listPlace !== marketPlace(app)) return 'failed'
  if (!list.length) return 'none'
  return types ? 'ready' : 'loading'
}
