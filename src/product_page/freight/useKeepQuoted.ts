import { useEffect, useEffectEvent } from 'react'
import { fetchRegion } from '../place/fetchRegion'
import { useCepInFront } from '../store/pageHooks'
import { useBundleProduct, useMainOffer, useSelectedRecommendation } from '../store/productHooks'
import { usePageDispatch } from '../store/usePageState'
import { getExtraProduct, getFreightProducts } from './freightLines'
import { fetchFreight } from './fetchFreight'

/** Requests a new quote when the postal code, the offer, its price or the selected bundle product changes. */
export function useKeepQuoted(productId: string) {
  const dispatch = usePageDispatch()
  const cep = useCepInFront()
  const { offer } = useMainOffer(productId)
  const selected = useSelectedRecommendation(productId)
  const extraProduct = getExtraProduct(selected, useBundleProduct(productId))
  const lines = getFreightProducts(offer, extraProduct)
  // Compared as text, because a reload brings the same offer as a new object.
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
