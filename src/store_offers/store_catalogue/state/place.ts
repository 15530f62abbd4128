import { orElse } from '../../../core/failures'
import { callShell } from '../../../core/shell'
import { keyOf, readRecord, writeRecord } from './deviceRecords'
import type { KelmStore } from './KelmStore'
import { normaliseStore, type StoredStore } from './normaliseStore'
import type { NearbyStore, SourceLocation } from './records'
import { updateLastViewedStores } from './stores'
import { storeTypes } from './storeTypes'

/** The place that a customer chose at an earlier time. */
export const getSelectedSourceLocation = (customerId?: string) =>
  readRecord<SourceLocation>(keyOf('SELECTED_SOURCE_LOCATION', customerId))

/** Takes a place over; no store near it is chosen yet. */
export async function saveSelectedSourceLocation(store: KelmStore, location: SourceLocation) {
  store.setState({ selectedSourceLocation: location })
  await Promise.all([
    rememberPlace(store, location),
    saveSelectedStore(store, undefined),
    updateLastViewedStores(store),
  ])
}

/** Keeps a place for the next time, and tells the shell where the customer buys. */
export async function rememberPlace(store: KelmStore, location: SourceLocation) {
  const { customerId } = store.getState()
  await writeRecord(keyOf('SELECTED_SOURCE_LOCATION', customerId), location)
  await orElse('setStoreUserLocation error: ', undefined, () =>
    callShell('ShellEventManager', 'setStoreUserLocation', {
      ...location,
      customerId: customerId || 'NOT_LOGGED',
    }),
  )
}

/** Takes a store over, or none; its catalogue can open at once. */
export function saveSelectedStore(
  store: KelmStore,
  chosen?: NearbyStore | StoredStore,
  isStoreOfType = Boolean(chosen),
) {
  const selectedStore = normaliseStore(chosen)
  store.setState({ selectedStore, isStoreOfType })
  return writeRecord(keyOf('SELECTED_STORE', store.getState().customerId), selectedStore ?? null)
}

/** For a store that was opened by a link, or again: nobody chose it, so nothing is remembered. */
export const setStoreAndLocation = (
  store: KelmStore,
  selectedStore: NearbyStore,
  selectedSourceLocation: SourceLocation,
) => store.setState({ selectedStore, selectedSourceLocation, isStoreOfType: false })

export const setSelectedStoreType = (store: KelmStore, index: number) =>
  store.setState({ selectedStoreType: storeTypes[index] ?? storeTypes[0] })
