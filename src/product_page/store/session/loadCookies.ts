import { cookieJar } from '../../../core/cookies'
import { placeCookies } from '../../../offers'
import type { Cookies } from '../../product/visit'
import { formatError } from '../../requests/refusal'
import type { PageThunk } from '../productState'
import { CEP_COOKIE, cookiesLoaded } from './cookies'

/** Reads the device's cookies, and gives them; the page goes on without them when that fails. */
export const loadCookies = (): PageThunk<Promise<Cookies>> => async (dispatch) => {
  dispatch({ type: 'LOAD_COOKIES_REQUEST' })
  try {
    // A former customer's place goes before the others are read.
    await placeCookies.get(CEP_COOKIE)
    const cookies = await cookieJar.getAll()
    dispatch(cookiesLoaded(cookies))
    return cookies
  } catch (failure) {
    dispatch({ type: 'LOAD_COOKIES_FAILURE', error: true, payload: formatError(failure) })
    return {}
  }
}
