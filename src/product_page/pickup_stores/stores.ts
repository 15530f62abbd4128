import { withQuery } from '../../platform/address'
import type { PageSession } from '../product/visit'
import type { ProductConfiguration } from '../config/productConfiguration'
import type { PageEntities } from '../store/entities/pageState'
import type { Store, StoreEntry } from '../store/entities/storeRecord'

/** Pick-up stores of the chain, or car-service stores. */
export type StoreType = 'store' | 'autostore'

export const mountStoreId = (skuId: string, type: StoreType) => `${skuId}#${type}`

export const storeEntryOf = (entities: PageEntities | undefined, skuId: string): StoreEntry | undefined =>
  entities?.store?.[mountStoreId(skuId, 'store')]

type StoresRequest = {
  configuration: ProductConfiguration
  skuId: string
  session?: PageSession
  type: StoreType
}
/** The address of the search for stores near the customer that have a SKU. */
export function fetchStoresUrl({ configuration, skuId, session, type }: StoresRequest) {
  const { latitude, longitude } = session?.customer?.coordinates ?? {}
  const kind = { store: { sellerId: configuration.sellerPickupStore }, autostore: { type: 'AUTOSTORE' } }
  return withQuery(configuration.endpoints.store, { sku: skuId, latitude, longitude, ...kind[type] })
}

/** The SKU's stores with this kind of pickup. */
export const getStoresByContext = (
  entities: PageEntities,
  skuId: string,
  flag: 'canPickUpInStore' | 'canPickUpInStoreScheduled' = 'canPickUpInStore',
) => withStores(storeEntryOf(entities, skuId), (store) => store[flag])

/** The SKU's stores with immediate or scheduled pickup. */
export const getPickupStores = (entities: PageEntities, skuId: string) =>
  withStores(
    storeEntryOf(entities, skuId),
    ({ canPickUpInStore, canPickUpInStoreScheduled }) => canPickUpInStore || canPickUpInStoreScheduled,
  )

const withStores = (entry: StoreEntry = {}, isWanted: (store: Store) => boolean | undefined): StoreEntry => ({
  ...entry,
  result: (entry.result ?? []).filter(isWanted),
})

export function getStoresCount({ entities, skuId }: { entities: PageEntities; skuId: string }) {
  const { isLoading, result = [] } = storeEntryOf(entities, skuId) ?? {}
  return isLoading ? 0 : result.length
}
