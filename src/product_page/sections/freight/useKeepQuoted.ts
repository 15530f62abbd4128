/*
 * Asks for the region and the freight whenever one of the effect's dependencies changes. It
 * returns nothing; components see the outcome through the page state.
 */
import { useEffect } from 'react'
import { getExtraProduct, getFreightProducts } from '../../core/freight/freightLines'
import { fetchFreight } from '../../store/actions/fetchFreight'
import { fetchRegion } from '../../store/actions/fetchRegion'
import { useCepInFront } from '../../store/pageHooks'
import { useBundleProduct, useMainOffer, useSelectedRecommendation } from '../../store/productHooks'
import { usePageDispatch } from '../../store/usePageState'

/** Quotes anew when the customer's place, the offer or what is bought with it changes. */
export function useKeepQuoted(productId: string) {
  const dispatch = usePageDispatch()
  const cep = useCepInFront()
  const { offer } = useMainOffer(productId)
  const selected = useSelectedRecommendation(productId)
  const bundleProduct = useBundleProduct(productId)
  useEffect(() => {
    // While either is missing nothing is asked; the effect runs again once it arrives.
    if (!cep || !offer) return
    void dispatch(fetchRegion(cep))
    // The recommendation or bundle product goes into the same quote as the offer, hence both are
    // dependencies.
    const lines = getFreightProducts(offer, getExtraProduct(selected, bundleProduct))
    void dispatch(fetchFreight(cep, lines, false, offer.id))
  }, [dispatch, cep, offer, selected, bundleProduct])
}
