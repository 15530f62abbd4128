/*
 * Runs the search for a store as one load and reduces its progress to a single status word. The
 * steps build on each other: coordinates, then stores, then the preferred store from the page
 * state, then a freight quote for that store's seller id. The store itself is not returned;
 * components read it from the page state.
 */
import { useLoad } from '../../../core/loading'
import type { OfferRecord } from '../../../offers'
import { productsFromOffer } from '../../freight/freightLines'
import { fetchFreight } from '../../freight/fetchFreight'
import { fetchStreet } from '../../place/fetchStreet'
import { whateverComes } from '../../store/calls/ask'
import { useCepInFront } from '../../store/pageHooks'
import type { PageThunk } from '../../store/productState'
import { usePageDispatch } from '../../store/usePageState'
import { getKelmBuyboxStore } from '../kelmStore'
import { searchFailureOf, type SearchFailure } from '../searchFailure'
import { fetchCoordinates } from '../fetchCoordinates'
import { fetchStores } from '../fetchStores'

type StoreSearch = 'loading' | 'ready' | SearchFailure

/** Finds the chain's store for an offer near the customer's postal code, and quotes the delivery from there. */
export function useNearestStore(offer?: OfferRecord) {
  const dispatch = usePageDispatch()
  const cep = useCepInFront()
  const skuId = offer?._links?.sku?.id
  // The key joins the two values that identify a search, postal code and SKU. If one of them or
  // the offer is missing, the load ends as 'ready' without a request.
  const { state, reload } = useLoad(`${cep} ${skuId}`, async () =>
    offer && cep && skuId ? dispatch(findStore(offer, skuId, cep)) : 'ready',
  )
  // Failures caught in the search arrive here as data of a successful load. Only an error that
  // escapes it gives 'failed', which is shown as 'outage'.
  const search: StoreSearch = state.status === 'ready' ? state.data : states[state.status]
  return { search, retry: reload }
}

const states = { loading: 'loading', failed: 'outage' } as const

const findStore =
  (offer: OfferRecord, skuId: string, cep: string): PageThunk<Promise<StoreSearch>> =>
  async (dispatch, getState) => {
    // Not awaited, so the search for stores does not wait for the street.
    void whateverComes(dispatch(fetchStreet()))
    try {
      await dispatch(fetchCoordinates(skuId))
      await dispatch(fetchStores(skuId, 'store', true))
    } catch (failure) {
      return searchFailureOf(failure)
    }
    // The state is read after the requests, so that it includes the stores they brought.
    const store = getKelmBuyboxStore({ entities: getState().entities, skuId })
    if (!store) return 'noStores'
    const { sellerStoreId } = store
    // This request is outside the try block, so a rejection makes the whole load fail and is
    // reported as 'outage'.
    if (sellerStoreId)
      await dispatch(fetchFreight(cep, productsFromOffer(offer, sellerStoreId), true, offer.id))
    return 'ready'
  }
