import { address } from '../../platform/address'
import { fetchJSON } from '../requests/requests'
import { ask, whateverComes } from '../store/calls/ask'
import type { PageThunk } from '../store/productState'
import { credentialsOf } from '../store/session/credentials'
import { addressesCall } from '../store/session/customer'
import { readAddresses } from './readPlace'

/** Loads the customer's saved addresses, unless they are cached. */
export const fetchAddresses = (): PageThunk<Promise<void>> => async (dispatch, getState) => {
  const state = getState()
  const { customerId, token } = credentialsOf(state)
  if (!customerId || !token || state.session.customer.addresses.results.length) return
  const url = state.configuration.endpoints.customer + address`${customerId}/address`
  async function load() {
    const { body } = await fetchJSON<unknown>(url, { headers: { 'access-token': token } })
    const { addresses = [], _results } = readAddresses(body)
    return { results: addresses, total: _results?.total }
  }
  await whateverComes(dispatch(ask(addressesCall, '', load)))
}
