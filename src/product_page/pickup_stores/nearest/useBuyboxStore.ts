import type { OfferRecord } from '../../../offers'
import { useMainOffer } from '../../store/productHooks'
import { useCep } from '../../store/pageHooks'
import { usePageState } from '../../store/usePageState'
import { getKelmBuyboxStore } from '../kelmStore'
import { useStores } from '../useStores'

/** The chain's store near the customer that the buy box shows for an offer. None until a new place has been searched. */
export function useBuyboxStore(productId: string, offer?: OfferRecord) {
  const { offer: mainOffer } = useMainOffer(productId)
  const skuId = (offer ?? mainOffer)?._links?.sku?.id ?? ''
  const isOfPlace = useStores(skuId)?.cep === useCep()
  const store = usePageState(({ entities }) => getKelmBuyboxStore({ entities, skuId }))
  return (isOfPlace && store) || undefined
}
