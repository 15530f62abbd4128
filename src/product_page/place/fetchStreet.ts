import { removeCepMask } from '../../offers'
import { fetchJSON } from '../requests/requests'
import { CEP_COOKIE, setCookie } from '../store/session/cookies'
import { ask } from '../store/calls/ask'
import type { PageThunk } from '../store/productState'
import { streetCall } from '../store/session/customer'
import { getCepApiUrl } from './cepAddress'
import { readPlace } from './readPlace'

/** Loads the street of the customer's postal code, and with it the region that published pages depend on. */
export const fetchStreet = (): PageThunk<Promise<void>> => async (dispatch, getState) => {
  const { configuration, session } = getState()
  if (!session.cookies[CEP_COOKIE]) return
  async function find(signal: AbortSignal) {
    const { body } = await fetchJSON<unknown>(getCepApiUrl({ configuration, cookies: session.cookies }))
    const { address, city, state, complement, neighborhood, number } = readPlace(body)
    if (!signal.aborted) await dispatch(setCookie('c_customRegion', `${state}_${city}`))
    return { address, city, state, complement, neighborhood, cep: removeCepMask(number) }
  }
  try {
    await dispatch(ask(streetCall, '', find))
  } catch {
    throw new Error('INVALID_CEP')
  }
}
