import type { OfferRecord } from '../../../offers'
import { useMainOffer } from '../../store/productHooks'
import { usePageState } from '../../store/usePageState'
import { getKelmBuyboxStore } from '../kelmStore'

/** The chain's store near the customer that the buy box shows for an offer, once it is known. */
export function useBuyboxStore(productId: string, offer?: OfferRecord) {
  const { offer: mainOffer } = useMainOffer(productId)
  const skuId = (offer ?? mainOffer)?._links?.sku?.id ?? ''
  return usePageState(({ entities }) => getKelmBuyboxStore({ entities, skuId })) ?? undefined
}
