import { useEffect, useEffectEvent } from 'react'
import { removeCepMask, selectOffersBySkus, type OfferRecord } from '../../offers'
import { productsFromOffer } from '../freight/freightLines'
import { fetchFreight } from '../freight/fetchFreight'
import { useCep } from '../store/pageHooks'
import { useOffers } from '../store/productHooks'
import { usePageDispatch } from '../store/usePageState'

/** Quotes the delivery of a SKU's offers once they are loaded. For later postal codes, the form does so. */
export function useQuoteOffers(productId: string, sku: string) {
  const dispatch = usePageDispatch()
  const cep = removeCepMask(useCep())
  const offers = useOffers(productId)
  const quote = useEffectEvent((wanted: readonly OfferRecord[]) => {
    if (cep.length !== 8) return
    for (const offer of wanted) void dispatch(fetchFreight(cep, productsFromOffer(offer), false, offer.id))
  })
  useEffect(() => quote(selectOffersBySkus(offers, [sku])), [offers, sku])
}
