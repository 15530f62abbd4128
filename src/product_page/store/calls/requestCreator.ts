import type { Query } from '../../../platform/address'
import { withQuery } from '../../../platform/address'
import { exchange } from '../../requests/exchange'
import type { PageThunk, ProductState } from '../productState'
import { ask, wasAnswered } from './ask'
import type { Call } from './defineCall'

type Request<Answer, Failure, Body> = {
  readonly url: string
  readonly query?: Query
  readonly method?: 'POST' | 'DELETE'
  readonly headers?: Readonly<Record<string, string>>
  readonly body?: object
  readonly timeout?: number
  /** What the call is about. For each key, the latest request wins. */
  readonly key?: string
  /** Converts the body for the store. Without it, the store gets the body itself. */
  readonly read?: (body: Body) => Answer
  readonly describe?: (failure: unknown) => Failure
}

/** Creates a thunk that sends the request for a call, if `request` returns one. Resolves to whether it succeeded. */
export const requestCreator =
  <Answer, Failure, Given extends readonly unknown[], Body>(
    call: Call<Answer, Failure>,
    request: (state: ProductState, ...given: Given) => Request<Answer, Failure, Body> | undefined,
  ) =>
  (...given: Given): PageThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const wanted = request(getState(), ...given)
    if (!wanted) return false
    const { url, query = {}, method = 'GET', key = '', read, describe, ...more } = wanted
    async function send() {
      const { body } = await exchange<Answer & Body>(withQuery(url, query), { ...more, method })
      return read ? read(body) : body
    }
    return wasAnswered(dispatch(ask(call, key, send, { describe })))
  }
