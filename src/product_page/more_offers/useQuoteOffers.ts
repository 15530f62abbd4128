import { useEffect, useEffectEvent } from 'react'
import { removeCepMask, selectOffersBySkus, type OfferRecord } from '../../offers'
import { productsFromOffer } from '../freight/freightLines'
import { fetchFreight, quotedCep } from '../freight/fetchFreight'
import { useFreight } from '../freight/useFreight'
import { useCepInFront } from '../store/pageHooks'
import { useOffers } from '../store/productHooks'
import { usePageDispatch } from '../store/usePageState'

/** Quotes the delivery of a SKU's offers to the customer's postal code. Returns the one that was quoted last. */
export function useQuoteOffers(productId: string, sku: string) {
  const dispatch = usePageDispatch()
  const cep = removeCepMask(useCepInFront())
  const offers = useOffers(productId)
  const quote = useEffectEvent((to: string, wanted: readonly OfferRecord[]) => {
    if (to.length !== 8) return
    for (const offer of wanted) void dispatch(fetchFreight(to, productsFromOffer(offer), false, offer.id))
  })
  useEffect(() => quote(cep, selectOffersBySkus(offers, [sku])), [cep, offers, sku])
  return quotedCep(useFreight(selectOffersBySkus(offers, [sku])[0]))
}
