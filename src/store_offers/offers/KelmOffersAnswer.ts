import { BFFService, type Publication } from '../../core/api'
import type { KelmOfferRecord } from './KelmOfferRecord'

/** All offers, as the back end composes them. Any part may be missing. */
export type KelmOffersAnswer = {
  featuredOffer?: KelmOfferRecord
  /** What editors publish above them. */
  tessik?: Publication
  aggregation?: { name: string; products?: KelmOfferRecord[] }[]
}

/** None where it can't be had. */
export const fetchAllOffers = async (screen: string) =>
  (await new BFFService(screen).fetchKelmOffer()) as KelmOffersAnswer | null
