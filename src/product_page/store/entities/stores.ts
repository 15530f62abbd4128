import { createAction } from '@reduxjs/toolkit'
import { defineCall } from '../calls/defineCall'
import { entriesSlice } from '../calls/follow'
import { coordinatesCall } from '../session/customer'
import type { Store, StoreEntry } from './storeRecord'

type Found = { readonly result: readonly Store[]; readonly cep?: string }
type Failed = { readonly err: unknown }

export const storesCall = defineCall<Found, Failed>('FETCH_STORE', { failureName: 'FETCH_STORE_ERROR' })

/** Reports which store the customer chose. Only with the stores' key is the choice stored. */
export const selectStore = createAction('SELECT_STORE', (store: Store, key?: string) => ({
  payload: store,
  meta: { key },
}))

const notFound = (error: unknown): StoreEntry => ({ result: [], isLoading: false, error })

/** The stores near the customer by `mountStoreId`. */
export const store = entriesSlice<StoreEntry>(({ follow, on }) => [
  follow(storesCall, {
    answered: (found) => ({ ...found, selectedStore: undefined }),
    failed: ({ err }) => ({ ...notFound(err), cep: undefined, selectedStore: undefined }),
  }),
  on(coordinatesCall.failure, (_entry, { err }) => notFound(err)),
  on(selectStore, (entry, selectedStore) => ({ ...entry, selectedStore })),
])
