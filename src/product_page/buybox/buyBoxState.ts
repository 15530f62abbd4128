import { isAllVariationsFilled, type OfferRecord } from '../../offers'
import type { ProductSale } from '../store/choice/productSale'

type Sale = Omit<ProductSale, 'skus'> & {
  pickUpStoreOffers: readonly OfferRecord[]
  mainOffer?: OfferRecord
  pickUpStoreMainOffer?: OfferRecord
}

/** Whether the product is sold out, unavailable in the chosen variations, or open for sale. */
export function buyBoxState({ offers, pickUpStoreOffers, ...choice }: Sale) {
  if (!offers.length && !pickUpStoreOffers.length) return 'soldOut'
  const { mainOffer, pickUpStoreMainOffer, variations, selectedVars } = choice
  const isOffered = mainOffer ?? pickUpStoreMainOffer
  return !isOffered && isAllVariationsFilled(variations, selectedVars) ? 'unavailable' : 'open'
}
