import type { OfferRecord } from '../../offers'
import { defineCall } from './calls/defineCall'
import { entriesSlice, type CallFlags } from './calls/follow'

export const offerCall = defineCall<OfferRecord>('FETCH_OFFER')

/** The offers that were loaded one by one, by id. */
export const offers = entriesSlice<CallFlags & { readonly result?: OfferRecord }>(({ follow }) => [
  follow(offerCall, { answered: (result) => ({ result }) }),
])
