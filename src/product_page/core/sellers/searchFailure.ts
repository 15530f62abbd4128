/** Why no stores came for a postal code: it isn't known, none of them holds the product, or nobody could tell. */
export type SearchFailure = 'unknownPlace' | 'noStores' | 'outage'

const refusals = new Map<string, SearchFailure>([
  ['INVALID_CEP', 'unknownPlace'],
  ['NOT_FOUND', 'noStores'],
])
export const searchFailureOf = (failure: unknown): SearchFailure =>
  (failure instanceof Error && refusals.get(failure.message)) || 'outage'
