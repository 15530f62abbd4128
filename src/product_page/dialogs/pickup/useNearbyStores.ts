/*
 * Looks up stores in two steps, coordinates and then stores, and hands the caller the result with
 * its loading state, failure and ways to try again. The stores themselves come from the page's
 * store; the load only reports how the search went.
 */
import { useLoad } from '../../../core/loading'
import { searchFailureOf, type SearchFailure } from '../../core/sellers/searchFailure'
import type { Store } from '../../core/sellers/storeRecord'
import type { StoreType } from '../../core/sellers/stores'
import { fetchCoordinates } from '../../store/actions/fetchCoordinates'
import { fetchStores } from '../../store/actions/fetchStores'
import { choosePostalCode } from '../../store/actions/postalCode'
import { useCep } from '../../store/pageHooks'
import { useStores } from '../../store/productHooks'
import { usePageDispatch } from '../../store/usePageState'

/**
 * One shared array, so that an empty result keeps the same identity between renders.
 */
const none: readonly Store[] = []

/** The stores near the customer's postal code that hold a SKU; it is looked up anew whenever it changes. */
export function useNearbyStores(skuId: string | undefined, type: StoreType) {
  const dispatch = usePageDispatch()
  const cep = useCep() ?? ''
  const found = useStores(skuId, type)
  const { state, reload } = useLoad(`${skuId} ${cep}`, async (): Promise<SearchFailure | undefined> => {
    if (!skuId || !cep) return undefined
    try {
      // Awaited in turn: if the coordinates fail, the stores aren't requested.
      await dispatch(fetchCoordinates(skuId, type))
      await dispatch(fetchStores(skuId, type))
      return undefined
    } catch (failure) {
      // The failure is returned, not thrown, so the load ends as 'ready' and `failure` is read
      // from its data.
      return searchFailureOf(failure)
    }
  })
  function setCep(typed: string) {
    void dispatch(choosePostalCode(typed))
    // The same code once more is another try.
    if (typed === cep) reload()
  }
  // Stores found for another postal code are withheld, so old results never appear under a new
  // code.
  return {
    cep,
    setCep,
    stores: (found?.cep === cep && found.result) || none,
    isLoading: state.status === 'loading',
    failure: state.status === 'ready' ? state.data : undefined,
    retry: reload,
  }
}
