import { cookieJar } from '../../../core/cookies'
import { placeCookies } from '../../../offers'
import type { Cookies } from '../../product/visit'
import { formatError } from '../../requests/refusal'
import type { PageThunk } from '../productState'
import { CEP_COOKIE, cookiesLoaded } from './cookies'

/** Loads the device's cookies into the page, and returns them; empty if that fails. */
export const loadCookies = (): PageThunk<Promise<Cookies>> => async (dispatch) => {
  dispatch({ type: 'LOAD_COOKIES_REQUEST' })
  try {
    // This removes a previous customer's postal code before the cookies are read.
    await placeCookies.get(CEP_COOKIE)
    const cookies = await cookieJar.getAll()
    dispatch(cookiesLoaded(cookies))
    return cookies
  } catch (failure) {
    dispatch({ type: 'LOAD_COOKIES_FAILURE', error: true, payload: formatError(failure) })
    return {}
  }
}
