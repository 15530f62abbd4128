import { catalogueSettings } from '../settings'
import type { NearbyStore } from './records'

/** A store in the format of other features, with its address in parts. */
export type StoredStore = {
  id: string
  sellerId?: string
  sellerStoreId: string
  name?: string
  address: { address: string; number: string; neighborhood: string; city: string; state: string }
}

const logo = '/marketplace/logo/grande/52931048000173.jpg'

/** Converts a store to the format of the catalogue's lists. */
export function normaliseStore(
  store: NearbyStore | StoredStore | undefined,
): (NearbyStore & { uniqueId?: string }) | undefined {
  if (!store || !isStored(store)) return store
  const { id, sellerId, sellerStoreId, name } = store
  const { address, number, neighborhood, city, state } = store.address
  return {
    uniqueId: id,
    sellerId,
    id: sellerStoreId,
    name,
    address: `${address}, ${number}, ${neighborhood}, ${city} - ${state}`,
    image: (catalogueSettings().logoServer ?? '') + logo,
  }
}

const isStored = (store: NearbyStore | StoredStore): store is StoredStore =>
  Boolean(store.address) && typeof store.address === 'object'
