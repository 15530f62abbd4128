import { address, withQuery } from '../../platform/address'
import { fetchJSON } from '../requests/requests'
import { deepLinkToHome } from '../shell/deepLinks'
import { isPrime } from '../product/customer'
import { ask, whateverComes } from '../store/calls/ask'
import { velkorCall } from '../store/entities/velkor'
import type { PageThunk } from '../store/productState'
import { customerLoaded } from '../store/session/customerLoaded'
import { readPlaceOnSite } from './readComposition'

/** Loads the product's place on the site from the slug service. If the product has moved, opens the home screen. */
export const fetchVelkor =
  (id: string): PageThunk<Promise<void>> =>
  async (dispatch, getState) => {
    await customerLoaded(dispatch)
    const { configuration, session } = getState()
    const url = withQuery(configuration.endpoints.velkor + address`${id}`, { c_prime: isPrime(session) })
    return whateverComes(
      dispatch(
        ask(velkorCall, id, async () => {
          const place = readPlaceOnSite((await fetchJSON<unknown>(url, { timeout: 1000 })).body)
          if (!place.redirectTo) return place
          void deepLinkToHome(configuration)
          throw new Error('Redirect from velkor')
        }),
      ),
    )
  }
