import { orElse } from '../../core/failures'
import { currentCustomer, customerNow } from '../../core/session'
import { placeCookies } from '../../offers'
import { getUser } from '../shell/nativeBridge'
import { CEP_COOKIE, SELECTED_FROM_ADDRESSES, setCookie } from '../store/session/cookies'
import { resetFreight } from '../store/entities/freights'
import { currentRoute } from '../store/navigation'
import type { PageThunk } from '../store/productState'
import { customerChanged } from '../store/session/customerChanged'
import { awaitCustomer } from '../store/session/customerKept'

/** What is known of the postal code that the customer has things delivered to. */
const ofPlace = [SELECTED_FROM_ADDRESSES, 'c_customRegion']

/** Takes over who is logged in, as the shell tells it; what belonged to another customer goes. */
export const keepCustomer =
  (ready?: Promise<unknown>): PageThunk<Promise<void>> =>
  (dispatch, getState) => {
    // The page's sections appear anew at once, and would ask with the token of whoever has left.
    if (getState().session.cookies['customer.id'] !== customerNow())
      void dispatch(setCookie('customer.api.token'))
    const kept = dispatch(takeOver(ready))
    awaitCustomer(dispatch, kept)
    return kept
  }

const takeOver =
  (ready?: Promise<unknown>): PageThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const keep = (name: string, value?: string | boolean) => dispatch(setCookie(name, value))
    const { customerId, token } = await currentCustomer()
    await ready
    const before = getState().session.cookies['customer.id']
    if (customerId !== before) dispatch(customerChanged())
    const cep = customerId === before ? undefined : await placeCookies.get(CEP_COOKIE)
    // What a visitor typed stays theirs after the login.
    if (before && customerId !== before) {
      const visit = currentRoute(getState().nav)?.params.context
      await Promise.all([
        keep(CEP_COOKIE, cep || undefined),
        ...ofPlace.map((name) => keep(name)),
        keep('qarvRegion', visit?.c_qarvRegion),
        // Whether they have the brand's card.
        keep('c_finance'),
      ])
      dispatch(resetFreight())
    }
    const { nickname, isPrime } = await orElse('ProductPage', nobody, getUser)
    // Somebody else may have come while the shell was answering.
    if (customerNow() !== customerId) return dispatch(takeOver())
    // What is asked for the next customer begins with the id, and must not tell of the former one's subscription.
    await keep('c_prime', Boolean(nickname && isPrime))
    await keep(`${getState().configuration.brandNick}Nick`, nickname || undefined)
    await Promise.all([keep('customer.id', customerId), keep('customer.api.token', token)])
  }

/** Without a nickname nobody is logged in. */
const nobody = { nickname: '', isPrime: false }
