import { withQuery } from '../../../platform/address'
import type { ProductConfiguration } from '../config/productConfiguration'
import type { PageEntities, PageSession } from '../product/pageState'

/** Pick-up stores of the chain, or car-service stores. */
export type StoreType = 'store' | 'autostore'

/** A store that holds a SKU. Days are absent or null where it doesn't offer that way, and 0 for today. */
export type Store = {
  readonly id?: string
  readonly name?: string
  readonly sellerStoreId?: string
  readonly address?: { readonly zipCode?: string }
  readonly canPickUpInStore?: boolean
  readonly canPickUpInStoreScheduled?: boolean
  readonly deliveryDaysPNLH?: number | null
  readonly deliveryDaysPNLA?: number | null
  readonly deliveryDaysSFS?: number | null
}
export type StoreEntry = {
  readonly result?: readonly Store[]
  readonly selectedStore?: Store
  readonly isLoading?: boolean
  readonly error?: unknown
  readonly cep?: string
}

export const mountStoreId = (skuId: string, type: StoreType) => `${skuId}#${type}`

export const storeEntryOf = (entities: PageEntities | undefined, skuId: string): StoreEntry | undefined =>
  entities?.store?.[mountStoreId(skuId, 'store')]

type StoresRequest = {
  configuration: ProductConfiguration
  skuId: string
  session?: PageSession
  type: StoreType
}
/** Where the stores near the customer that hold a SKU are asked for. */
export function fetchStoresUrl({ configuration, skuId, session, type }: StoresRequest) {
  const { latitude, longitude } = session?.customer?.coordinates ?? {}
  const kind = { store: { sellerId: configuration.sellerPickupStore }, autostore: { type: 'AUTOSTORE' } }
  return withQuery(configuration.endpoints.store, { sku: skuId, latitude, longitude, ...kind[type] })
}

/** The SKU's stores that offer this way of getting it. */
export const getStoresByContext = (
  entities: PageEntities,
  skuId: string,
  flag: 'canPickUpInStore' | 'canPickUpInStoreScheduled' = 'canPickUpInStore',
) => withStores(storeEntryOf(entities, skuId), (store) => store[flag])

/** The SKU's stores where it can be picked up, at once or on a date. */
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
