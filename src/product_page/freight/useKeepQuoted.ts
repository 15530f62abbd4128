import { useEffect, useEffectEvent } from 'react'
import { fetchRegion } from '../place/fetchRegion'
import { useCepInFront } from '../store/pageHooks'
import { useBundleProduct, useMainOffer, useSelectedRecommendation } from '../store/productHooks'
import { usePageDispatch } from '../store/usePageState'
import { getExtraProduct, getFreightProducts } from './freightLines'
import { fetchFreight } from './fetchFreight'

/** Quotes anew when the customer's place, the offer, its price or what is bought with it changes. */
export function useKeepQuoted(productId: string) {
  const dispatch = usePageDispatch()
  const cep = useCepInFront()
  const { offer } = useMainOffer(productId)
  const selected = useSelectedRecommendation(productId)
  const extraProduct = getExtraProduct(selected, useBundleProduct(productId))
  const lines = getFreightProducts(offer, extraProduct)
  // The same offer may come again with another answer.
  const question = cep && offer ? JSON.stringify([cep, lines]) : undefined
  const quote = useEffectEvent(() => {
    if (!cep) return
    void dispatch(fetchRegion(cep))
    void dispatch(fetchFreight(cep, lines, false, offer?.id))
  })
  useEffect(() => {
    if (question) quote()
  }, [question])
}
