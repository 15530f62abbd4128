import { readRecord, readText } from '../../core/answers'
import { withQuery } from '../../platform/address'
import { fetchJSON } from '../requests/requests'
import { ask, whateverComes } from '../store/calls/ask'
import type { PageThunk } from '../store/productState'
import { setCookie } from '../store/session/cookies'
import { regionCall } from '../store/session/customer'
import { fetchStreet } from './fetchStreet'

/** Loads the region that offers and pages depend on, then the street, unless they are cached or already loading. */
export const fetchRegion =
  (cep: string): PageThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { configuration, session } = getState()
    const { asked, lastFetched } = session.customer.cep
    const isKnown = asked ? cep === asked : cep === lastFetched && session.cookies.qarvRegion
    if (!cep || isKnown) return
    async function find(signal: AbortSignal) {
      const url = withQuery(configuration.endpoints.region, { zipcode: cep })
      const { qarvRegion } = readRecord((await fetchJSON<unknown>(url)).body)
      if (!signal.aborted) await dispatch(setCookie('qarvRegion', readText(qarvRegion)))
      return cep
    }
    await whateverComes(
      dispatch(ask(regionCall, '', find, { question: cep })).then(() => dispatch(fetchStreet())),
    )
  }
