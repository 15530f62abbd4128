import {
  isAllVariationsFilled,
  type OfferRecord,
  type Variations,
  type VariationValues,
} from '../../../offers'

type Sale = {
  offers: readonly OfferRecord[]
  pickUpStoreOffers: readonly OfferRecord[]
  mainOffer?: OfferRecord
  pickUpStoreMainOffer?: OfferRecord
  variations: VariationValues
  selectedVars: Variations
}

/** Whether there is something to sell, and whether any of it is what the customer has chosen. */
export function buyBoxState({ offers, pickUpStoreOffers, ...choice }: Sale) {
  if (!offers.length && !pickUpStoreOffers.length) return 'soldOut'
  const { mainOffer, pickUpStoreMainOffer, variations, selectedVars } = choice
  const isOffered = mainOffer ?? pickUpStoreMainOffer
  return !isOffered && isAllVariationsFilled(variations, selectedVars) ? 'unavailable' : 'open'
}
