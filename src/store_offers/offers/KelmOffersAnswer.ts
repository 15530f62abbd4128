import { readRecord, readRecords, readText } from '../../core/answers'
import { BFFService, type Publication } from '../../core/api'
import type { KelmOfferRecord } from './KelmOfferRecord'
import { readOffer } from './readOffer'

/** All offers, as the back end composes them. Any part may be missing. */
export type KelmOffersAnswer = {
  featuredOffer?: KelmOfferRecord
  /** What editors publish above them. */
  tessik?: Publication
  aggregation: { name: string; products: KelmOfferRecord[] }[]
}

/** None where it can't be had. */
export async function fetchAllOffers(screen: string): Promise<KelmOffersAnswer | undefined> {
  const answer = await new BFFService(screen).fetchKelmOffer()
  if (!answer) return undefined
  return {
    featuredOffer: readOffer(answer.featuredOffer),
    tessik: readRecord(answer.tessik),
    aggregation: readRecords(answer.aggregation, ({ name, products }) => ({
      name: readText(name) ?? '',
      products: readRecords(products, readOffer),
    })),
  }
}
