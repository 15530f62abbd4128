import { useChoice, useMainOffer, useOffers, usePickUpStoreMainOffer } from '../store/productHooks'
import { choosePrice } from './choosePrice'

/** The offer whose price shows, so that payment information matches it; undefined when the lowest price shows. */
export function usePricedOffer(productId: string) {
  const { offer } = useMainOffer(productId)
  const pickUpStoreOffer = usePickUpStoreMainOffer(productId)
  const offers = useOffers(productId)
  const { skus, selectedVars } = useChoice(productId)
  const shown = choosePrice({ offer, pickUpStoreOffer, offers, skus, selectedVars })
  return shown && typeof shown === 'object' && 'offer' in shown ? shown.offer : undefined
}
