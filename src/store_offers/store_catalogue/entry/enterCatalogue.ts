import { currentCustomer } from '../../../core/session'
import { catalogueSettings } from '../settings'
import type { KelmStore } from '../state/KelmStore'
import { getSectionData, updateSectionTime } from '../state/lastStoreOpened'
import { getSelectedSourceLocation, setStoreAndLocation } from '../state/place'
import { getStoreAndSourceLocation } from '../state/stores'
import { isRecent } from './isRecent'
import { linkedStore, type DeepLink } from './linkedStore'

/** Chooses the store of the link or of the last visit, and tells whether there is one. Else it sets the last place. */
export async function enterCatalogue(store: KelmStore, deepLink?: DeepLink) {
  // The stored place belongs to a customer, who must be known first.
  await currentCustomer().catch(() => undefined)
  const wanted = linkedStore(deepLink) ?? (await recentStore(store))
  const found = wanted && (await getStoreAndSourceLocation(wanted.sellerId, wanted.sellerStoreId))
  if (found) setStoreAndLocation(store, found.store, found.sourceLocation)
  else
    store.setState({ selectedSourceLocation: await getSelectedSourceLocation(store.getState().customerId) })
  return Boolean(found)
}

async function recentStore(store: KelmStore) {
  const section = await getSectionData(store)
  const { sellerId, sellerStoreId } = section ?? {}
  if (!section || !sellerId || !sellerStoreId || !isRecent(section, catalogueSettings())) return undefined
  await updateSectionTime({ ...section, customerId: store.getState().customerId })
  return { sellerId, sellerStoreId }
}
