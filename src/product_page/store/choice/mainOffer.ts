import { selectOfferById, type OfferRecord } from '../../../offers'
import type { PageEntities } from '../entities/pageState'

export const selectMainOffer = (
  { offers, mainOffer }: PageEntities,
  productId: string,
): Partial<OfferRecord> => selectOfferById(offers?.[productId], mainOffer?.[productId]) ?? {}

/** The offer of the store chain that the buy box shows. */
export const getPickupStoreOffer = (
  { pickUpStoreOffers, pickUpStoreMainOffer }: PageEntities,
  productId: string,
): Partial<OfferRecord> =>
  selectOfferById(pickUpStoreOffers?.[productId]?.result, pickUpStoreMainOffer?.[productId]) ?? {}
