import { useEffect, useState } from 'react'
import type { OfferRecord } from '../../../offers'
import { freightOptionsByType } from '../../freight/deliveryOptions'
import { productsFromOffer, storeFreightKey } from '../../freight/freightLines'
import { isOutage } from '../../freight/freightMessages'
import { fetchFreight, fetchStoreFreight } from '../../freight/fetchFreight'
import { useFreight } from '../../freight/useFreight'
import { usePageDispatch, usePageState } from '../../store/usePageState'
import { useNearbyStores } from './useNearbyStores'

/** The garages near the customer that fit an offer's tyres, each with its freight. The first one is preselected. */
export function useServiceCenters(offer?: OfferRecord) {
  const dispatch = usePageDispatch()
  const freights = usePageState(({ entities }) => entities.freights)
  const quote = useFreight(offer)
  const { cep, setCep, stores, isLoading, ...search } = useNearbyStores(offer?._links?.sku?.id, 'autostore')
  const [chosenId, setChosenId] = useState<string>()
  const hasService = freightOptionsByType(quote?.options?.options, 'AUTOSTORE').length > 0
  const lines = offer ? productsFromOffer(offer) : []

  useEffect(() => {
    if (offer && cep) void dispatch(fetchFreight(cep, productsFromOffer(offer), true, offer.id))
  }, [dispatch, offer, cep])
  useEffect(() => {
    if (!offer) return
    for (const { address } of stores)
      void dispatch(fetchStoreFreight(address?.zipCode ?? '', productsFromOffer(offer), true, offer.id))
  }, [dispatch, offer, stores])

  const centers = (hasService ? stores : []).map((store) => {
    const entry = freights[storeFreightKey(store.address?.zipCode ?? '', lines)]
    const [freight] = freightOptionsByType(entry?.options?.options, 'CONVENTIONAL')
    return { store, freight }
  })
  function retry() {
    search.retry()
    if (offer) void dispatch(fetchFreight(cep, productsFromOffer(offer), true, offer.id))
  }
  return {
    cep,
    setCep,
    centers,
    /** Whether the search failed, as opposed to finding no garages. */
    hasFailed: search.failure === 'outage' || isOutage(quote?.message),
    retry,
    isLoading: isLoading || Boolean(quote?.isLoading),
    chosen: centers.find(({ store }) => store.id === chosenId) ?? centers[0],
    choose: setChosenId,
  }
}
