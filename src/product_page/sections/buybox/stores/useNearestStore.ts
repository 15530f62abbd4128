/*
 * Turns a chain of page actions into one of four words that the caller can draw. The hook loads
 * anew for each pair of postal code and SKU; the thunk below it fetches coordinates and stores,
 * picks the store from the page state and then asks for its freight. Without an offer, a postal
 * code or a SKU nothing is fetched and the result is 'ready'.
 */
import { useLoad } from '../../../../core/loading'
import type { OfferRecord } from '../../../../offers'
import { productsFromOffer } from '../../../core/freight/freightLines'
import { getKelmBuyboxStore } from '../../../core/sellers/kelmBuybox'
import { fetchCoordinates } from '../../../store/actions/fetchCoordinates'
import { fetchFreight } from '../../../store/actions/fetchFreight'
import { fetchStores } from '../../../store/actions/fetchStores'
import { fetchStreet } from '../../../store/actions/fetchStreet'
import { whateverComes } from '../../../store/calls/ask'
import { useCepInFront } from '../../../store/pageHooks'
import type { PageThunk } from '../../../store/productStore'
import { usePageDispatch } from '../../../store/usePageState'

type StoreSearch = 'loading' | 'ready' | 'noStore' | 'unknownCep'

/** Looks for the chain's store that hands an offer over near the customer's postal code, and for what its delivery costs. */
export function useNearestStore(offer?: OfferRecord): StoreSearch {
  const dispatch = usePageDispatch()
  const cep = useCepInFront()
  const skuId = offer?._links?.sku?.id
  const { state } = useLoad(`${cep} ${skuId}`, async () =>
    offer && cep && skuId ? dispatch(findStore(offer, skuId, cep)) : 'ready',
  )
  if (state.status === 'failed') return 'unknownCep'
  return state.status === 'ready' ? state.data : 'loading'
}

const findStore =
  (offer: OfferRecord, skuId: string, cep: string): PageThunk<Promise<StoreSearch>> =>
  async (dispatch, getState) => {
    // Not awaited, so the street never holds up the search for a store.
    void whateverComes(dispatch(fetchStreet()))
    // Awaited bare: if it rejects, the whole load fails and the hook answers 'unknownCep'.
    await dispatch(fetchCoordinates(skuId))
    await whateverComes(dispatch(fetchStores(skuId, 'store', true)))
    // The state is read only here, after the awaits, so that the store is picked from what the
    // fetches left there.
    const store = getKelmBuyboxStore({ entities: getState().entities, skuId })
    if (!store) return 'noStore'
    const { sellerStoreId } = store
    // A store without this id still counts as found; only the quote is left out.
    if (sellerStoreId)
      await dispatch(fetchFreight(cep, productsFromOffer(offer, sellerStoreId), true, offer.id))
    return 'ready'
  }
