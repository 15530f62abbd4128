import { selectOfferById, type OfferRecord } from '../../../offers'
import type { PageEntities } from '../entities/pageState'

export const selectMainOffer = (
  { offers, mainOffer }: PageEntities,
  productId: string,
): Partial<OfferRecord> => selectOfferById(offers?.[productId], mainOffer?.[productId]) ?? {}

/** The store chain's offer in the buy box. */
export const getPickupStoreOffer = (
  { pickUpStoreOffers, pickUpStoreMainOffer }: PageEntities,
  productId: string,
): Partial<OfferRecord> =>
  selectOfferById(pickUpStoreOffers?.[productId]?.result, pickUpStoreMainOffer?.[productId]) ?? {}
