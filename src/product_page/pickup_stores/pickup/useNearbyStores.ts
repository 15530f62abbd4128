import { useLoad } from '../../../core/loading'
import type { Store } from '../../store/entities/storeRecord'
import { choosePostalCode } from '../../place/postalCode'
import { useCep } from '../../store/pageHooks'
import { usePageDispatch } from '../../store/usePageState'
import { searchFailureOf, type SearchFailure } from '../searchFailure'
import type { StoreType } from '../stores'
import { fetchCoordinates } from '../fetchCoordinates'
import { fetchStores } from '../fetchStores'
import { useStores } from '../useStores'

const none: readonly Store[] = []

/** The stores near the customer's postal code that have a SKU. A change of either starts a new search. */
export function useNearbyStores(skuId: string | undefined, type: StoreType) {
  const dispatch = usePageDispatch()
  const cep = useCep() ?? ''
  const found = useStores(skuId, type)
  const { state, reload } = useLoad(`${skuId} ${cep}`, async (): Promise<SearchFailure | undefined> => {
    if (!skuId || !cep) return undefined
    try {
      await dispatch(fetchCoordinates(skuId, type))
      await dispatch(fetchStores(skuId, type))
      return undefined
    } catch (failure) {
      return searchFailureOf(failure)
    }
  })
  function setCep(typed: string) {
    void dispatch(choosePostalCode(typed))
    // Entering the same code again retries the search.
    if (typed === cep) reload()
  }
  const stores = (found?.cep === cep && found.result) || none
  const isEmpty = cep !== '' && !stores.length
  return {
    cep,
    setCep,
    stores,
    isLoading: state.status === 'loading',
    failure: state.status === 'ready' ? (state.data ?? (isEmpty ? 'noStores' : undefined)) : undefined,
    retry: reload,
  }
}
