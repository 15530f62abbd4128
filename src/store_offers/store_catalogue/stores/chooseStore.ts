import type { KelmStore } from '../state/KelmStore'
import { setSectionData } from '../state/lastStoreOpened'
import { saveSelectedStore } from '../state/place'
import type { NearbyStore } from '../state/records'

/** Opens a store's catalogue, or returns to it where one is open below. */
export function chooseStore(store: KelmStore, chosen: NearbyStore, isStoreOfType?: boolean) {
  void saveSelectedStore(store, chosen, isStoreOfType)
  void setSectionData(store, chosen)
  store.navigation.navigate('StoreCatalogScreen')
}
