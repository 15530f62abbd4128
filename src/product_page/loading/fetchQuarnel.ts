import { decodeText, withQuery } from '../../platform/address'
import { fetchJSON, formatUserAgent } from '../requests/requests'
import { isPrime } from '../product/customer'
import type { PageLocation } from '../product/visit'
import { ask } from '../store/calls/ask'
import { quarnelCall } from '../store/composition'
import { currentRoute } from '../store/navigation'
import type { PageThunk } from '../store/productState'
import { customerLoaded } from '../store/session/customerLoaded'
import { readComposition } from './readComposition'

/** Loads the content published on a page: "url" brings what shows at once, "defer" what may come later. */
export const fetchQuarnel =
  (resource: 'url' | 'defer' = 'url', { pathname = '', search }: PageLocation): PageThunk<Promise<unknown>> =>
  async (dispatch, getState) => {
    await customerLoaded(dispatch)
    const { configuration, device, nav, session } = getState()
    const { cookies } = session
    const context = currentRoute(nav)?.params.context
    const page = `${configuration.endpoints.quarnel}${resource}${pathname}${search === '?' ? '' : (search ?? '')}`
    const url = withQuery(page, {
      c_customRegion: cookies.c_customRegion,
      c_finance: cookies.c_finance,
      c_prime: isPrime(session),
      c_qarvRegion: cookies.qarvRegion,
      deviceType: device,
      sessionId: context?.c_qarvSid,
      sgs: decodeText(cookies.qarvcrmts ?? ''),
      userId: context?.c_qarvUid,
    })
    const headers = { 'User-Agent': formatUserAgent(configuration) }
    async function load() {
      perfMarkStart('quarnel-request')
      const { body } = await fetchJSON<unknown>(url, { headers })
      perfMarkEnd('quarnel-request')
      return readComposition(body)
    }
    return dispatch(ask(quarnelCall, pathname, load))
  }

/** On phones, `performance` may be missing or incomplete. */
const timeline = () => (globalThis as { performance?: Partial<Performance> }).performance

export const perfMarkStart = (name: string) => void timeline()?.mark?.(`${name}:start`)

/** Ends a measurement. Developer tools list it by its name. */
export function perfMarkEnd(name: string) {
  const marks = timeline()
  if (!marks?.mark || !marks.measure) return
  marks.mark(`${name}:end`)
  marks.measure(name, `${name}:start`, `${name}:end`)
}
