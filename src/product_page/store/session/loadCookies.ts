import { cookieJar } from '../../../core/cookies'
import { formatError } from '../../core/text/formatError'
import { cookiesLoaded } from './cookies'
import type { PageThunk } from '../productStore'

/** Reads the device's cookies; the page goes on without them when that fails. */
export const loadCookies = (): PageThunk<Promise<void>> => async (dispatch) => {
  dispatch({ type: 'LOAD_COOKIES_REQUEST' })
  try {
    dispatch(cookiesLoaded(await cookieJar.getAll()))
  } catch (failure) {
    dispatch({ type: 'LOAD_COOKIES_FAILURE', error: true, payload: formatError(failure) })
  }
}
