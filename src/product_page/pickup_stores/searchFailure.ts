import { isRefused } from '../requests/exchange'

/** Why no stores came for a postal code: it isn't known, none of them holds the product, or nobody could tell. */
export type SearchFailure = 'unknownPlace' | 'noStores' | 'outage'

/** Reads what `fetchCoordinates` and `fetchStores` reject with. */
export function searchFailureOf(failure: unknown): SearchFailure {
  if (!(failure instanceof Error) || !isRefused(failure.cause)) return 'outage'
  return failure.message === 'NOT_FOUND' ? 'noStores' : 'unknownPlace'
}
