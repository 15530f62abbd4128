import { currentCustomer } from '../../../core/session'
import { catalogueSettings } from '../settings'
import { followPlace } from '../state/followPlace'
import type { KelmStore } from '../state/KelmStore'
import { getSectionData, updateSectionTime } from '../state/lastStoreOpened'
import { getSelectedSourceLocation, setStoreAndLocation } from '../state/place'
import { getStoreAndSourceLocation } from '../state/stores'
import { isRecent } from './isRecent'
import { linkedStore, type DeepLink } from './linkedStore'

/** Sets the customer's last place, or the store of the link or of the last visit. Tells whether there is such a store. */
export async function enterCatalogue(store: KelmStore, deepLink?: DeepLink) {
  // The stored place belongs to a customer, who must be known first.
  await currentCustomer().catch(() => undefined)
  store.setState({ selectedSourceLocation: await getSelectedSourceLocation(store.getState().customerId) })
  const linked = linkedStore(deepLink)
  if (linked && (await enterStore(store, linked))) return true
  await followPlace(store)
  const recent = linked ? undefined : await recentStore(store)
  return recent !== undefined && enterStore(store, recent)
}

async function enterStore(store: KelmStore, { sellerId, sellerStoreId }: StoreName) {
  const found = await getStoreAndSourceLocation(sellerId, sellerStoreId)
  if (found) setStoreAndLocation(store, found.store, found.sourceLocation)
  return Boolean(found)
}
type StoreName = { sellerId: string; sellerStoreId: string }

async function recentStore(store: KelmStore) {
  const section = await getSectionData(store)
  const { sellerId, sellerStoreId } = section ?? {}
  if (!section || !sellerId || !sellerStoreId || !isRecent(section, catalogueSettings())) return undefined
  await updateSectionTime({ ...section, customerId: store.getState().customerId })
  return { sellerId, sellerStoreId }
}
