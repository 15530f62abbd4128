import { mirrorSession } from '../../../core/session'
import type { KelmStore } from './KelmStore'
import { getSelectedSourceLocation, rememberPlace } from './place'
import { addStoreToHistory, updateLastViewedStores } from './stores'

/**
 * Keeps the catalogue with its customer. A visitor who logs in goes on where he is; whoever logs out, or gives way to
 * another, is told by `onLeave`: nothing of him may stay.
 */
export function followCustomer(store: KelmStore, onLeave: () => void) {
  let hasLeft = false
  return mirrorSession(({ customerId }, before) => {
    // The next customer may come in the same instant, while this catalogue still shows.
    if (hasLeft || before?.customerId === customerId) return
    if (before?.customerId) {
      hasLeft = true
      return onLeave()
    }
    store.setState({ customerId: customerId || undefined })
    if (before) void welcome(store, () => hasLeft)
  })
}

/**
 * Who has logged in finds the place of the last time, or keeps the one chosen as a visitor. The store that is open counts
 * as seen.
 */
async function welcome(store: KelmStore, hasLeft: () => boolean) {
  const { customerId, selectedSourceLocation: chosen } = store.getState()
  const known = await getSelectedSourceLocation(customerId)
  if (hasLeft() || store.getState().selectedSourceLocation !== chosen) return
  if (known) store.setState({ selectedSourceLocation: known })
  else if (chosen) await rememberPlace(store, chosen)
  await addStoreToHistory(store)
  await updateLastViewedStores(store)
}
