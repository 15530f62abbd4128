import { isAllVariationsFilled, type OfferRecord } from '../../offers'
import type { ProductSale } from '../store/choice/productSale'

type Sale = Omit<ProductSale, 'skus'> & {
  pickUpStoreOffers: readonly OfferRecord[]
  mainOffer?: OfferRecord
  pickUpStoreMainOffer?: OfferRecord
}

/** Whether there is something to sell, and whether any of it is what the customer has chosen. */
export function buyBoxState({ offers, pickUpStoreOffers, ...choice }: Sale) {
  if (!offers.length && !pickUpStoreOffers.length) return 'soldOut'
  const { mainOffer, pickUpStoreMainOffer, variations, selectedVars } = choice
  const isOffered = mainOffer ?? pickUpStoreMainOffer
  return !isOffered && isAllVariationsFilled(variations, selectedVars) ? 'unavailable' : 'open'
}
