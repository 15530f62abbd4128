/*
 * Loads a single offer by its id through ask, with the answer checked by readOffer before it is
 * handed on.
 */
import { address } from '../../platform/address'
import type { OfferRecord } from '../../offers'
import { readOffer } from '../loading/readProduct'
import { fetchJSON } from '../requests/requests'
import { ask } from '../store/calls/ask'
import { offerCall } from '../store/offers'
import type { PageThunk } from '../store/productState'

/** Loads one offer. Rejects when the request fails. */
export const fetchOffer =
  (id = ''): PageThunk<Promise<OfferRecord | undefined>> =>
  async (dispatch, getState) => {
    // Without an id no request is made, and the promise resolves to undefined, which callers have
    // to expect.
    if (!id) return undefined
    const { configuration, session } = getState()
    const url = configuration.endpoints.offer + address`${id}`
    const headers = { 'x-tid': session.xtid }
    const load = async () => readOffer((await fetchJSON<unknown>(url, { headers })).body)
    return dispatch(ask(offerCall, id, load))
  }
