import { readRecord, readRecords, readText } from '../../core/answers'
import { BFFService, type Publication } from '../../core/api'
import { askHelper } from './banner/OfferHelperPublication'
import type { KelmOfferRecord } from './KelmOfferRecord'
import { readOffer } from './readOffer'

/** All offers, as the back end composes them. Any part may be missing. */
export type KelmOffersAnswer = {
  featuredOffer?: KelmOfferRecord
  /** What editors publish above them. */
  tessik?: Publication
  /** What editors publish to explain them. */
  helper?: Publication | null
  aggregation: { name: string; products: KelmOfferRecord[] }[]
}

/** None where it can't be had. */
export async function fetchAllOffers(screen: string): Promise<KelmOffersAnswer | undefined> {
  const helperInTime = askHelper(screen)
  const answer = readRecord(await new BFFService(screen).fetchKelmOffer())
  if (!Object.keys(answer).length) return undefined
  return {
    featuredOffer: readOffer(answer.featuredOffer),
    tessik: readRecord(answer.tessik),
    helper: await helperInTime(),
    aggregation: readRecords(answer.aggregation, ({ name, products }) => ({
      name: readText(name) ?? '',
      products: readRecords(products, readOffer),
    })),
  }
}
