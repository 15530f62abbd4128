import { fetchJSON } from '../requests/requests'
import { CEP_COOKIE } from '../store/session/cookies'
import { ask } from '../store/calls/ask'
import { askOnce } from '../store/calls/askOnce'
import { storesCall } from '../store/entities/stores'
import type { PageThunk } from '../store/productState'
import { readStores } from './readStores'
import { fetchStoresUrl, mountStoreId, type StoreType } from './stores'

/** Loads the stores near the customer that have a SKU, unless they are cached. Needs `fetchCoordinates` first. */
export const fetchStores =
  (skuId: string, type: StoreType = 'store', force = false): PageThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { configuration, entities, session } = getState()
    const key = mountStoreId(skuId, type)
    const cep = session.cookies[CEP_COOKIE]
    // A search that a newer postal code has replaced finds the coordinates of a former one.
    const isPlaceKnown = cep !== undefined && session.customer.coordinates.cep === cep
    const { cep: searched, isLoading } = entities.store[key] ?? {}
    if (!isPlaceKnown || (!force && !isLoading && searched === cep)) return
    const url = fetchStoresUrl({ configuration, session, skuId, type })
    async function find() {
      const { stores = [] } = readStores((await fetchJSON<unknown>(url)).body)
      return { result: stores, cep }
    }
    try {
      await askOnce(dispatch, url, () =>
        dispatch(ask(storesCall, key, find, { describe: (err) => ({ err }) })),
      )
    } catch (failure) {
      throw new Error('NOT_FOUND', { cause: failure })
    }
  }
